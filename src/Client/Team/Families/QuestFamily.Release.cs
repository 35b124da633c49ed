namespace VEM.Team;

// Bosses that must be unlocked with an item before they can be fought.
public abstract partial class QuestFamily
{
    protected static UnlockCostItemEntity OneOf(CampCostItemDataEntity item) =>
        new()
        {
            item_id = item.item_id,
            illust_id = item.illust_id,
            item_name = item.item_name,
            have_count = item.have_count,
            cost_count = 1,
        };

    /// <summary>Shows the unlock button, which covers the start button until the boss is unlocked.</summary>
    protected void ShowRelease(ISortie sortie, bool isReleased)
    {
        sortie.View.Layout.Show(SortiePart.BossUnlock, !isReleased);
        sortie.View.GetBtn(TeamTopButtonType.CampRelese).SetGrayOut(!Cost.IsEnough);
    }

    protected async Task Release(ISortie sortie, ApiName endpoint, UnlockCostItemEntity ticket)
    {
        if (!Cost.IsEnough)
        {
            OpenSimplePopup(Cost.ShortageText);
            return;
        }
        IPopupData pressed = await Ask<PopupQuestCompCheckItemPresenter>(new PopupQuestCompCheckItemModel(ticket));
        if (pressed.BtnId != DialogButton.Yes)
            return;
        await Fetch(endpoint, new QuestCampStageUnlockRequest { stage_id = Root.StageId });
        PlaySe(Se.Unlock);
        await sortie.ShowStage(Current);
    }
}
