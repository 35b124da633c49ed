namespace VEM.Character;

/// <summary>
/// The detail screen of a character who is a reward, a product, a pick-up of the gacha, or lent by another player. To use it in another
/// scene, add a <c>[SubScreen]</c> for it to the scene's root presenter, and implement <see cref="IPreviewHost"/> in the scene's model.
/// </summary>
[SubScreen(StandAloneDetail.Chara, CharaDetailView.Template)]
public sealed class RewardCharaDetailPresenter(CharaDetailModel model, CharaDetailView view, IPreviewHost host)
    : PreviewPresenter<UnitModel, CharaDetailModel, CharaDetailView>(model, view, host)
{
    CharaDetailStatusView page = null!;

    protected override string GrownText => "★5最大育成";
    protected override TextType Title =>
        Preview.IsLent || Preview.Source == PreviewSource.QuestReward ? TextType.CHARA_STATUS : TextType.GACHA_UNIT_DETAIL;

    protected override async Task<IEnumerable<UnitModel>> FetchEntries() => (await FetchUnits()).Select(unit => UnitModel.Of(unit));

    async Task<UnitEntity[]> FetchUnits()
    {
        if (Preview.IsLent)
        {
            var lender = new ProfileUnitDetailRequest { open_id = Preview.OpenId };
            return [(await Fetch(ApiName.ProfileCharaDetail, lender)).result];
        }
        int id = Preview.Id;
        DetailUnitListEntity answer = Preview.Source switch
        {
            PreviewSource.Shop => (await Fetch(ApiName.ShopUnitDetail, new ShopUnitDetailRequestEntity { unit_id = id })).result,
            PreviewSource.Gacha => (await Fetch(ApiName.GachaUnitDetail, new GachaUnitDetailRequestEntity { gacha_id = id })).result,
            _ => (await Fetch(ApiName.QuestRewardChara, new QuestRewardCharaDataRequest { unit_id = id })).result,
        };
        return answer.detail_unit_list;
    }

    protected override async Task Arrange()
    {
        page = await ShowPage<CharaDetailStatusView>(CharaDetailStatusView.Template);
        view.SetMaximizeActive(!Preview.IsLent);
        view.SetButtonActive(CharaDetailButtonType.Change, !Preview.IsLent);
        view.SetButtonActive(CharaDetailButtonType.Gallery, isShown: false);
    }

    protected override Task ShowPictures() =>
        Task.WhenAll(view.UpdateChara(model.Unit, transformed: true), view.Background.Show(model.Unit.Affiliation));

    protected override void UpdateView()
    {
        view.UpdateUnit(model.Unit);
        if (Preview.Source == PreviewSource.Friend)
            view.SetButtonActive(CharaDetailButtonType.Specific, isShown: false);
        page.UpdateView(model.Unit);
        page.SetActiveEquipDetail(model.Unit.Equips.Count > 0);
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        var buttons = new CharaDetailButtons(this, model, view);
        buttons.SubscribePortrait();
        buttons.SubscribeStatusPage(page);
    }
}
