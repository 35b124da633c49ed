namespace VEM.Team;

// Bosses who are released with an item before they are fought.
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

    /// <summary>Until then the button that releases covers the start.</summary>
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
        if (!await AskBossUnlock(ticket))
            return;
        await Fetch(endpoint, new QuestCampStageUnlockRequest { stage_id = Root.StageId });
        PlaySe(Se.Unlock);
        await sortie.ShowStage(Current);
    }
}
