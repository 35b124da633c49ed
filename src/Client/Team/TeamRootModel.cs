namespace VEM.Team;

/// <summary>All that the sub-screens of the team menu tell each other.</summary>
public sealed class TeamRootModel : TeamSelection
{
    public ReactiveProperty<TeamSubPresenterType> Type { get; } = new(TeamSubPresenterType.Top);

    /// <summary>The sub-screen to return to.</summary>
    public TeamSubPresenterType BeforeSubPresenterType { get; set; } = TeamSubPresenterType.None;

    /// <summary>The way back to the sub-screen and the team as they are now.</summary>
    public PreparetionTopPresenterElementsModel WayBack() =>
        new((int)Type.Value, UnitId.CurrentValue, SelectCharaUnitIds)
        {
            AssigndList = SelectTeamUnitIds.Value,
            AssigndSisterList = SelectTeamSisterIds.Value,
            SelectTeamId = TeamId.Value,
            BeforeSubPresenterType = BeforeSubPresenterType,
            SisterSelectIndex = SelectSisterIndex,
            SelectSisterId = SelectSisterId,
        };

    public override TextType GetCharaDetailScreenNameType() =>
        Type.Value switch
        {
            >= TeamSubPresenterType.Detail and <= TeamSubPresenterType.Love => TextType.CHARA_STATUS + (Type.Value - TeamSubPresenterType.Detail),
            TeamSubPresenterType.SisterDetail => TextType.SISTER_STATUS,
            _ => TextType.NONE,
        };

    public override void Dispose()
    {
        Type.Dispose();
        base.Dispose();
    }
}
