namespace VEM.Equipment;

/// <summary>
/// The smithy, in which the player improves the selected piece. It has five modes, and each is an <see cref="EquipModePart"/>.
/// </summary>
[SubScreen(EquipSubPresenterType.EquipStrengthen, EquipTopView.Layout)]
public sealed class EquipStrengthenPresenter(EquipTopModel model, EquipTopView view, EquipRootModel parentModel)
    : EquipPresenterBase(model, view, parentModel)
{
    readonly EquipStrengthenModel tabs = new();

    /// <summary>One element for each <see cref="EquipStrengthenMode"/>.</summary>
    EquipModePart[] modes = [];

    internal EquipTopModel Model => model;
    internal EquipTopView View => view;
    internal EquipRootModel Scene => parentModel;
    internal EquipStrengthenView Panel { get; private set; } = null!;
    internal EquipDataModel Piece => parentModel.SelectEquip!;

    EquipModePart Current => modes[(int)parentModel.StrengthenMode];

    protected override async Task InjectModel()
    {
        // The selected piece can be an outdated copy from the scene's parameters, so look up the current one.
        if (model.GetAllList().FirstOrDefault(owned => owned.U_Id == parentModel.SelectEquip?.U_Id) is not { } piece)
        {
            Abandon();
            return;
        }
        (parentModel.SelectEquip, parentModel.CurrentPartType) = (piece, piece.EquipPart);
        Panel ??= view.AddPanel<EquipStrengthenView>((await Load<Template>(EquipStrengthenView.Layout))!);
        await EaseFrame();
        modes =
        [
            new EquipLevelPart(this),
            new EquipLimitBreakPart(this),
            new EquipAwakePart(this),
            new EquipResonancePart(this),
            new EquipEnchantPart(this),
        ];
        await Enter(EquipStrengthenModel.GetStrengthenMode(piece));
        HeaderController.InjectData(useBackBtn: true, TextType.EQUIP_STRENGTHEN, useHeaderElements: true, isHelpButton: true);
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(Panel.OnClickTab, SwitchTab);
        foreach (EquipModePart mode in modes)
            mode.SubscribeTriggers();
    }

    protected override Task AfterOpen() => Greet();

    async Task SwitchTab(int id)
    {
        ITabItemModel tab = tabs.TabModel.GetTabsValue()[id];
        PlaySe(tab.IsLocked ? Se.Notice : Se.Select);
        if (tab.IsLocked)
        {
            OpenSimplePopup(tab.LockConditionText);
            return;
        }
        PopupController.SimplePopupClose(isClose: true);
        await Enter((EquipStrengthenMode)tab.Type);
        await Greet();
    }

    /// <summary>Switches to a mode. The screen changes only when the mode's data is loaded.</summary>
    async Task Enter(EquipStrengthenMode mode)
    {
        await modes[(int)mode].LoadData();
        parentModel.StrengthenMode = mode;
        subTutorialType = Current.Guide;
        ShowFrame(mode);
        Current.Show();
    }

    void ShowFrame(EquipStrengthenMode? mode)
    {
        view.ActiveRoot(Panel);
        view.SetNotHaveText("");
        tabs.SetupTab(mode, EquipStrengthenModel.GetPageType(Piece));
        Panel.UpdateTab(tabs.TabModel);
        Panel.ModeChange(mode);
        ShowStatus(Piece);
        HeaderController.Refresh();
    }

    /// <summary>
    /// Shows the piece after it has grown, in the next mode. If the server refuses that mode's data, no tab is selected, and the player can
    /// choose any.
    /// </summary>
    internal async Task Advance(EquipStrengthenMode mode)
    {
        if (await Attempt(() => Enter(mode)))
            return;
        StopIfOver();
        ShowFrame(mode: null);
    }

    /// <summary>
    /// Shows the help pages when the player opens the current mode for the first time, and then calls <see cref="EquipModePart.Greet"/>.
    /// </summary>
    internal async Task Greet()
    {
        await ShowSubTutorial();
        await Current.Greet();
    }

    /// <summary>Hides everything else, plays an animation, and then shows the piece in the next mode.</summary>
    internal async Task Celebrate(string layout, int count, EquipStrengthenMode next)
    {
        using IDisposable quiet = HoldBackNotices();
        await Task.WhenAll(view.HideWindow(), view.StatusView.HideWindow(), HeaderController.Hide(), FooterController.Hide());
        PlaySe(SmithySe.Forge);
        await Play(layout, count);
        await Advance(next);
        await Task.WhenAll(
            view.ShowWindow(),
            view.StatusView.ShowWindow(),
            HeaderController.Show(HeaderType.Other, forced: false),
            FooterController.Show(forced: false)
        );
    }

    /// <summary>Plays an animation over the screen. Its pictures are released when it has ended.</summary>
    internal async Task Play(string layout, int count)
    {
        using IDisposableAsset<Template>? asset = await AssetWrapper<Template>.Load(layout);
        StopIfOver();
        if (asset?.Value is not { } template)
            return;
        var animation = template.Instantiate<EquipAnimView>(view.Object);
        try
        {
            await animation.Play(EquipListUtility.GetEquipIconPath(CharaThumbType.ICON_L, Piece.EquipIllustId), count).WaitAsync(Gone);
        }
        finally
        {
            animation.Object.Destroy();
        }
    }

    protected override void RememberScroll() => parentModel.LimitBreakVerticleNormalizedPosition = Panel.LimitBreakView.ScrollPosition;

    protected override Task BackbuttonAction()
    {
        PopupController.SimplePopupClose(isClose: true);
        if (parentModel.IsDirectStrengthen && SceneController.GetLastHistory() is not null)
            return GoBack();
        parentModel.StrengthenMode = EquipStrengthenMode.Strengthen;
        parentModel.Type.Value = EquipSubPresenterType.EquipList;
        return Task.CompletedTask;
    }
}
