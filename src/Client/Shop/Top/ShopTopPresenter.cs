/*
 * Fetches the shop's badges and time limit, shows them, and then reacts to the two list buttons. A
 * click enters the chosen list through the root model, while pointing at a button only changes
 * what the guide says.
 */
namespace VEM.Shop;

/// <summary>The shop's main screen, with the character who hosts it and the buttons for the two lists.</summary>
[SubScreen(ShopPresenterType.Top, "Assets/Prefabs/View/Shop/ShopTopView.prefab")]
public sealed class ShopTopPresenter(ShopTopModel model, ShopTopView view, ShopRootModel root)
    : PresenterBase<ShopTopModel, ShopTopView>(model, view)
{
    public override bool IsTopPresenter() => true;

    protected override async Task Setup()
    {
        // The footer badge and the view both read the model, so the answer must be stored in it
        // first.
        model.InjectData((await Fetch<ShopTopRepository>(ApiName.ShopTop)).result);
        ShowBars(TextType.SHOP, FooterBtnType.Shop);
        // The footer gets one flag for both lists: ExchangeNew alone is enough to set it.
        FooterController.UpdateShopBadge(model.PurchaseNew || model.ExchangeNew);
        view.UpdateView(model);
        await view.guide.Show(ShopTopModel.Chara);
        SceneController.HistoryClear();
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClickBtn, list => root.Enter(new ShopPresenterElementModel(list)), Se.Go);
        Bind(view.OnPoint, list => view.guide.Say(ShopTopModel.BalloonText(list)));
        Bind(view.OnExit, _ => view.guide.Greet());
    }

    protected override Task Open() => OpenScene(isCharaWait: true, headerForce: true, footerForce: true);

    protected override async Task AfterOpen()
    {
        await ShowSubTutorial(SubTutorialSceneType.Shop);
        view.guide.Speak();
    }
}
