namespace VEM.Popup;

/// <summary>
/// The settings popup. Volumes are heard while they are changed; nothing is stored here: whoever opened the popup does it
/// when the answer is <see cref="PopupConfigModelButtons.Accept"/>.
/// </summary>
public sealed partial class PopupConfigPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Common/Config/PopupConfigView.prefab";

    bool isIgnoreTimescale;

    PopupConfigModel Config => (PopupConfigModel)model;
    PopupConfigView View => (PopupConfigView)view;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false) =>
        await Build(idx, parent) ? await base.Show(idx, parent, immediately) : null;

    public override async Task<Observable<IPopupData>?> ShowBattle(
        int idx,
        SceneObject parent,
        bool immediately = false,
        bool ignoreTimescale = false,
        int openType = 0
    )
    {
        isIgnoreTimescale = ignoreTimescale;
        return await Build(idx, parent) ? await base.ShowBattle(idx, parent, immediately, ignoreTimescale, openType) : null;
    }

    async Task<bool> Build(int idx, SceneObject parent)
    {
        if (await CreateView<PopupConfigView>(TemplatePath, parent) is not { } built)
            return false;
        built.Initialize(new PopupData(idx, 0), Config.ButtonIds, Config.SeNames);
        built.UpdateView(Config).Forget();
        built.InitializeTab(Config.TabModel);
        BindBattle(built.BattleContent);
        BindSound(built.SoundContent);
        BindGraphic(built.GraphicContent);
        BindText(built.TextContent);
        BindEquip(built.EquipAutoSell);
        built.OnClickTab.Subscribe(ChangeTab);
        Config.TabModel.SelectedTab.TakeUntil(built.Gone).Subscribe(_ => ShowTab());
        return true;
    }

    void ChangeTab(int id)
    {
        Click();
        Config.TabModel.SetSelectedTabValue(id);
    }

    void ShowTab()
    {
        View.UpdateTab(Config.TabModel);
        View.SetContentActive(Config.GetSelectedTab());
    }

    // What the tabs have in common ---------------------------------------------------------------------------------

    static SoundManager? Sound => SoundManager.Existing;

    static void Click() => Sound?.PlaySe("SE_2003");

    /// <summary>Shows a tab's values, and takes over what the player changes.</summary>
    void Bind(PopupConfigContentView content, ConfigValues values, params ConfigHelp?[] helps)
    {
        content.SetListValue(values);
        content.OnChange.Subscribe(change => values[change.Row] = change.Value);
        On(content.OnClickHelp, row => MesseagePopup(helps[row]!), Se.Select);
        content.OnClickReset.Subscribe(_ =>
        {
            Sound?.PlaySe("SE_2004");
            values.SetDefault();
            content.SetListValue(values);
        });
    }

    async Task MesseagePopup(ConfigHelp help)
    {
        var dialog = new PopupDialogModel(
            PopupLayer.First,
            [TextType.CLOSE],
            help.Title,
            help.Text,
            [0, 1],
            autoHide: !isIgnoreTimescale,
            ["SE_2004", "SE_2004"]
        );
        dialog.SetSize(help.Size);
        if (!isIgnoreTimescale)
        {
            await Ask<PopupSimpleDialogPresenter>(dialog);
            return;
        }
        Observable<IPopupData> answer = await PopupController.ShowBattle<PopupSimpleDialogPresenter>(
            dialog,
            immediately: false,
            ignoreTimescale: true,
            1
        );
        await PopupController.HideBattle(await answer.FirstAsync(), immediately: true);
    }
}
