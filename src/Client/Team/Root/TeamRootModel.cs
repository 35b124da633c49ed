using static VEM.Team.TeamSubPresenterType;

namespace VEM.Team;

/// <summary>
/// The state that the sub-screens of the team scene share. A sub-screen stores the player's choice here, and then opens the next one with
/// <see cref="Type"/>.
/// </summary>
public sealed class TeamRootModel : TeamSelection, IDetailHost
{
    /// <summary>The sub-screen that is shown. Set the value to open another one.</summary>
    public ReactiveProperty<TeamSubPresenterType> Type { get; } = new(Top);

    /// <summary>The sub-screen to which the player returns. Not every sub-screen sets it.</summary>
    public TeamSubPresenterType BeforeSubPresenterType { get; set; } = None;

    /// <summary>
    /// Returns the parameters for returning to the current sub-screen and team. A sub-screen adds its own values using <c>with</c>.
    /// </summary>
    public PreparetionTopPresenterElementsModel WayBack() =>
        new((int)Type.Value, UnitId.CurrentValue, SelectCharaUnitIds)
        {
            AssigndList = SelectTeamUnitIds.Value,
            WasEmpty = WasEmpty,
            AssigndSisterList = SelectTeamSisterIds.Value,
            SelectTeamId = TeamId.Value,
            BeforeSubPresenterType = BeforeSubPresenterType,
            SisterSelectIndex = SelectSisterIndex,
            SelectSisterId = SelectSisterId,
        };

    /// <summary>Restores the scene's state from the parameters for returning to it.</summary>
    /// <returns>False if the scene can't open with the sub-screen in the parameters.</returns>
    public bool Restore(PreparetionTopPresenterElementsModel entry)
    {
        var type = (TeamSubPresenterType)entry.Type;
        if (type is not (Top or SelectChara or SelectSister or Detail or Equip or SisterDetail))
            return false;
        SetUnitIdValue(entry.CharaId);
        (SelectCharaUnitIds, SelectCharaSisterIds) = (entry.IdList, entry.SisterIdList);
        (SelectTeamUnitIds.Value, SelectTeamSisterIds.Value) = (entry.AssigndList, entry.AssigndSisterList);
        WasEmpty = entry.WasEmpty;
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

    public HistoryModel WayBackToDetail(ActionPresenter detail) =>
        new(
            Presenter.Team,
            WayBack() with
            {
                Type = (int)(UnitType == UnitType.Sister ? SisterDetail : Detail),
                TabId = SelectedTabOf(UnitType),
            }
        );

    public override TextType GetCharaDetailScreenNameType() =>
        Type.Value switch
        {
            >= Detail and <= Love => TextType.CHARA_STATUS + (Type.Value - Detail),
            SisterDetail => TextType.SISTER_STATUS,
            _ => TextType.NONE,
        };
}
