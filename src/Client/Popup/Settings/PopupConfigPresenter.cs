namespace VEM.Popup;

/// <summary>
/// The settings popup. Volumes are heard while they are changed; nothing is stored here: whoever opened the popup does it
/// when the answer is <see cref="PopupConfigModelButtons.Accept"/>.
/// </summary>
public sealed partial class PopupConfigPresenter()
    : PopupPresenterBase<PopupConfigModel, PopupConfigView>("Assets/Prefabs/Popup/Common/Config/PopupConfigView.prefab")
{
    bool isIgnoreTimescale;

    public override Task<Observable<IPopupData>?> ShowBattle(
        int idx,
        SceneObject parent,
        bool immediately = false,
        bool ignoreTimescale = false,
        int openType = 0
    )
    {
        isIgnoreTimescale = ignoreTimescale;
        return base.ShowBattle(idx, parent, immediately, ignoreTimescale, openType);
    }

    protected override Task Setup(PopupConfigModel model, PopupConfigView view)
    {
        view.InitializeTab(model.TabModel);
        BindBattle(view.BattleContent);
        BindSound(view.SoundContent);
        BindGraphic(view.GraphicContent);
        BindText(view.TextContent);
        BindEquip(view.EquipAutoSell);
        view.OnClickTab.Subscribe(ChangeTab);
        model.TabModel.SelectedTab.TakeUntil(view.Gone).Subscribe(_ => ShowTab());
        return view.UpdateView(model);
    }

    void ChangeTab(int id)
    {
        Click();
        model.TabModel.SetSelectedTabValue(id);
    }

    void ShowTab()
    {
        view.UpdateTab(model.TabModel);
        view.SetContentActive(model.GetSelectedTab());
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
