namespace VEM.Equipment;

/// <summary>
/// The base of the equipment sub-screens. It contains what they share: the player's pieces, the status window with its buttons, and the
/// display settings.
/// </summary>
public abstract class EquipPresenterBase(EquipTopModel model, EquipTopView view, EquipRootModel parentModel)
    : PresenterBase<EquipTopModel, EquipTopView>(model, view)
{
    protected readonly EquipRootModel parentModel = parentModel;

    /// <summary>The id of the character who is being equipped; -1 for none.</summary>
    protected int CharaId => parentModel.Chara?.GetIdValue() ?? -1;

    /// <summary>Whether the list is used to equip a character. It then has its own sort and filter settings.</summary>
    bool IsCharaView => parentModel.Type.Value == EquipSubPresenterType.CharaEquip;

    protected sealed override async Task Setup()
    {
        model.InjectEquipPartData((await Fetch<EquipListRepository>(ApiName.EquipList)).result);
        MarkNews();
        await EaseFrame();
        await InjectModel();
    }

    /// <summary>Marks the new pieces. Their marks stay until the player leaves the screen in which they were listed.</summary>
    void MarkNews()
    {
        EquipNews.Add(model.GetAllList().Where(piece => piece.NoticeFlg));
        foreach (EquipDataModel piece in model.GetAllList())
            piece.NoticeFlg = EquipNews.Contains(piece) || parentModel.Marked.Contains(piece.U_Id);
    }

    /// <summary>Fills the sub-screen's panel and the header. The model already contains the player's pieces.</summary>
    protected abstract Task InjectModel();

    protected override void SubscribeTriggers()
    {
        On(view.StatusView.OnClickLock, SwitchLock, Se.Select);
        On(view.StatusView.OnClikChangeBtn, SwitchDisplay, Se.Select);
    }

    // The status window --------------------------------------------------------------------------------------------

    /// <summary>Selects a piece, and shows it in the status window; null for none.</summary>
    protected void ShowStatus(EquipDataModel? piece)
    {
        parentModel.SelectEquip = piece;
        if (piece is null)
            view.StatusView.NotSelect();
        else
            view.StatusView.Setup(piece, model.IsSelectEnchant);
    }

    async Task SwitchLock()
    {
        // A touch of a tab at the same time can have removed the selection.
        if (parentModel.SelectEquip is not { } piece)
            return;
        var request = new EquipProtectionRequest { u_equip_id = piece.U_Id };
        // The request reverses the lock, so take the new state from the server's answer.
        piece.IsLock = (await Fetch(ApiName.EquipProtection, request)).result.lock_flg.IsSet();
        view.StatusView.UpdateLock(piece.IsLock);
        LockAction(piece);
    }

    /// <summary>Called when the selected piece has been locked or unlocked.</summary>
    protected virtual void LockAction(EquipDataModel piece) { }

    protected virtual void SwitchDisplay()
    {
        model.IsSelectEnchant = !view.StatusView.IsEnchantShown;
        view.StatusView.UpdateStatusRoot(model.IsSelectEnchant);
    }

    /// <summary>Shows how a kind of equipment grows. The player needn't own one.</summary>
    protected Task OpenEquipDetailPopup(int equipId) => Ask<PopupEquipDetailPresenter>(new PopupEquipDetailModel(equipId));

    // Sorting and filtering ----------------------------------------------------------------------------------------

    /// <summary>Loads the settings of the current part.</summary>
    protected void LoadSettings() => model.Settings = EquipListUtility.LoadSettings(parentModel.CurrentPartType, IsCharaView);

    /// <summary>Reverses the order, and saves this setting.</summary>
    protected void OrderButtonAction() => Keep(model.Settings.Reversed());

    /// <returns>Whether the player has confirmed the settings. The settings are then in the model, and saved.</returns>
    protected async Task<bool> ShowFillterPopup()
    {
        if (await AskListSettings(EquipChoices.For(parentModel.CurrentPartType), model.Settings) is not { } chosen)
            return false;
        Keep(chosen);
        return true;
    }

    protected void Keep(ListSettings settings)
    {
        model.Settings = settings;
        EquipListUtility.Store(parentModel.CurrentPartType, IsCharaView).Save(settings);
    }

    // Leaving ------------------------------------------------------------------------------------------------------

    protected internal override HistoryModel CreateHeaderHistoryModel()
    {
        RememberScroll();
        return new HistoryModel(Presenter.Equip, parentModel.Save());
    }

    /// <summary>Stores the scroll position of the sub-screen's list in the scene's model.</summary>
    protected virtual void RememberScroll() { }
}
