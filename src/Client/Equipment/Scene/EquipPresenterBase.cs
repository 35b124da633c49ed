namespace VEM.Equipment;

/// <summary>What the equipment sub-screens share: the player's pieces, the status window and its buttons, and the way back.</summary>
public abstract class EquipPresenterBase(EquipTopModel model, EquipTopView view, EquipRootModel parentModel)
    : PresenterBase<EquipTopModel, EquipTopView>(model, view)
{
    protected readonly EquipRootModel parentModel = parentModel;

    /// <summary>Who is being equipped; -1 for nobody.</summary>
    protected int CharaId => parentModel.Chara?.GetIdValue() ?? -1;

    /// <summary>The list from which a character is equipped remembers settings of its own.</summary>
    bool IsCharaView => parentModel.Type.Value == EquipSubPresenterType.CharaEquip;

    protected sealed override async Task Setup()
    {
        model.InjectEquipPartData((await Fetch<EquipListRepository>(ApiName.EquipList)).result);
        MarkNews();
        await EaseFrame();
        await InjectModel();
    }

    /// <summary>Marks last until the player leaves the screen in which their part was listed.</summary>
    void MarkNews()
    {
        EquipNews.Add(model.GetAllList().Where(piece => piece.NoticeFlg));
        foreach (EquipDataModel piece in model.GetAllList())
            piece.NoticeFlg = EquipNews.Contains(piece) || parentModel.Marked.Contains(piece.U_Id);
    }

    /// <summary>Fills the sub-screen's panel and the header; the player's pieces are in the model by then.</summary>
    protected abstract Task InjectModel();

    protected override void SubscribeTriggers()
    {
        On(view.StatusView.OnClickLock, SwitchLock, Se.Select);
        On(view.StatusView.OnClikChangeBtn, SwitchDisplay, Se.Select);
    }

    // The status window --------------------------------------------------------------------------------------------

    /// <summary>Selects a piece, or none, and shows it in the status window.</summary>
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
        // A tab that was touched at the same time has taken the selection away.
        if (parentModel.SelectEquip is not { } piece)
            return;
        var request = new EquipProtectionRequest { u_equip_id = piece.U_Id };
        // The request only says "switch", so the server alone knows what came of it.
        piece.IsLock = (await Fetch(ApiName.EquipProtection, request)).result.lock_flg > 0;
        view.StatusView.UpdateLock(piece.IsLock);
        LockAction(piece);
    }

    /// <summary>The selected piece has been locked or unlocked.</summary>
    protected virtual void LockAction(EquipDataModel piece) { }

    protected virtual void SwitchDisplay()
    {
        model.IsSelectEnchant = !view.StatusView.IsEnchantShown;
        view.StatusView.UpdateStatusRoot(model.IsSelectEnchant);
    }

    // Sorting and filtering ----------------------------------------------------------------------------------------

    /// <summary>Takes the present part's settings from the store.</summary>
    protected void LoadSettings() => model.Settings = EquipListUtility.LoadSettings(parentModel.CurrentPartType, IsCharaView);

    /// <summary>Turns the order round, for good.</summary>
    protected void OrderButtonAction() => Keep(model.Settings.Reversed());

    /// <returns>Whether the player has confirmed settings; they are in the model then, and stored.</returns>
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

    /// <summary>Tells the root's model where the sub-screen's list stands.</summary>
    protected virtual void RememberScroll() { }
}
