namespace VEM.Popup;

/// <summary>
/// The settings popup. The player hears the volumes while changing them. The opener must store the settings if the answer is
/// <see cref="PopupConfigModelButtons.Accept"/>.
/// </summary>
public sealed partial class PopupConfigPresenter()
    : PopupPresenterBase<PopupConfigModel, PopupConfigView>("Assets/Prefabs/Popup/Common/Config/PopupConfigView.prefab")
{
    protected override Task Setup(PopupConfigModel model, PopupConfigView view)
    {
        view.InitializeTab(model.TabModel);
        view.BuildRows();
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

    static void Click() => PlaySe(Se.Select);

    /// <summary>Shows a tab's values, and writes the player's changes to the model.</summary>
    void Bind(PopupConfigContentView content, ConfigValues values)
    {
        content.SetListValue(values);
        content.OnChange.Subscribe(change => values[change.Row] = change.Value);
        On(content.OnClickHelp, ShowHelp, Se.Select);
        content.OnClickReset.Subscribe(_ =>
        {
            PlaySe(Se.Cancel);
            values.SetDefault();
            content.SetListValue(values);
        });
    }

    /// <summary>Shows the explanation of a setting.</summary>
    Task ShowHelp(Setting setting)
    {
        PopupDialogModel dialog = Dialog(setting.Name, setting.Help, TextType.CLOSE);
        dialog.IsAskedFor = true;
        dialog.SetSize(setting.Help.Count(sign => sign == '\n') > 2 ? PopupSimpleSize.LL : PopupSimpleSize.L);
        return Ask<PopupSimpleDialogPresenter>(dialog);
    }
}
