using static VEM.Team.TeamSubPresenterType;

namespace VEM.Team;

/// <summary>All that the sub-screens of the team scene tell each other: one writes its choice here, and then names the next.</summary>
public sealed class TeamRootModel : TeamSelection, IDetailHost
{
    /// <summary>Setting it changes the sub-screen.</summary>
    public ReactiveProperty<TeamSubPresenterType> Type { get; } = new(Top);

    /// <summary>The sub-screen to return to, as the last one that cared has noted it.</summary>
    public TeamSubPresenterType BeforeSubPresenterType { get; set; } = None;

    /// <summary>The way back to the sub-screen and the team as they are now. A sub-screen adds its own with <c>with</c>.</summary>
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

    /// <summary>Takes up the scene where a way back has left it.</summary>
    /// <returns>False for an entry that names a sub-screen with which the scene can't begin.</returns>
    public bool Restore(PreparetionTopPresenterElementsModel entry)
    {
        var type = (TeamSubPresenterType)entry.Type;
        if (type is not (Top or SelectChara or SelectSister or Detail or Equip or SisterDetail))
            return false;
        SetUnitIdValue(entry.CharaId);
        (SelectCharaUnitIds, SelectCharaSisterIds) = (entry.IdList, entry.SisterIdList);
        (SelectTeamUnitIds.Value, SelectTeamSisterIds.Value) = (entry.AssigndList, entry.AssigndSisterList);
        (TeamId.Value, BeforeSubPresenterType) = (entry.SelectTeamId, entry.BeforeSubPresenterType);
        if (type is SelectSister or SisterDetail)
        {
            (SelectListType, SelectUnitType) = (eSelectListType.Sister, UnitType.Sister);
            (SelectSisterIndex, SelectSisterId) = (entry.SisterSelectIndex, entry.SelectSisterId);
        }
        Type.Value = type == Detail ? Detail + entry.TabId : type;
        return true;
    }

    public TeamSubPresenterType PageOf(CharaDetailTabType tab) => Detail + (int)tab;

    public void OpenPage(CharaDetailTabType tab) => Type.Value = PageOf(tab);

    public void LeaveDetail() =>
        Type.Value = BeforeSubPresenterType = BeforeSubPresenterType is Top or SelectSister ? BeforeSubPresenterType : SelectChara;

    public override TextType GetCharaDetailScreenNameType() =>
        Type.Value switch
        {
            >= Detail and <= Love => TextType.CHARA_STATUS + (Type.Value - Detail),
            SisterDetail => TextType.SISTER_STATUS,
            _ => TextType.NONE,
        };
}
