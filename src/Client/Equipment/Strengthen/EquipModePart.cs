namespace VEM.Equipment;

/// <summary>One mode of the smithy, for one visit.</summary>
abstract class EquipModePart(EquipStrengthenPresenter screen) : ActionPart(screen)
{
    public abstract SubTutorialSceneType Guide { get; }

    protected EquipStrengthenPresenter Screen => screen;
    protected EquipDataModel Piece => screen.Piece;
    protected EquipStatusView Status => screen.View.StatusView;

    protected static bool CanPay(int coins) => coins <= RepositoryClient.Envelope!.user_data.total_currency;

    /// <summary>Fetches what the mode offers for the piece; an earlier choice is forgotten.</summary>
    public abstract Task LoadData();

    /// <summary>Fills the mode's view. The status window shows the piece as it is by then.</summary>
    public abstract void Show();

    public abstract void SubscribeTriggers();

    /// <summary>Runs when the mode stands open.</summary>
    public virtual Task Greet() => Task.CompletedTask;

    /// <summary>Materials with their use counts, as a request names them.</summary>
    protected static EquipUseMtrlListEntity[] ItemList(IEnumerable<MaterialModel> materials) =>
        [
            .. materials
                .Where(material => material.GetUseCount() > 0)
                .Select(material => new EquipUseMtrlListEntity { item_id = material.Id, use_count = material.GetUseCount() }),
        ];

    /// <summary>Refuses a locked copy, and else asks whether all this may be used up.</summary>
    protected async Task<bool> Confirm(string work, IReadOnlyList<EquipDataModel> materials) =>
        !materials.Any(IsLocked)
        && (await Ask<PopupEquipMaterialCheckPresenter>(new PopupEquipMaterialCheckModel(work, materials))).BtnId == DialogButton.Yes;

    /// <summary>Also says so.</summary>
    protected static bool IsLocked(EquipDataModel material)
    {
        if (material.IsLock)
            OpenSimplePopup(EquipCandidates.LockedNote);
        return material.IsLock;
    }

    protected void Forget(IEnumerable<EquipDataModel> usedUp)
    {
        foreach (EquipDataModel copy in usedUp)
            screen.Model.RemoveListContent(copy);
    }
}
