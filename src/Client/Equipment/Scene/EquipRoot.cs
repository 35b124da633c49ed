namespace VEM.Equipment;

public sealed class EquipLifetimeScope : ScreenScope<EquipRootModel, EquipRootView, EquipRootPresenter>;

/// <summary>The state that the equipment sub-screens share. They are shown in their own scene, or inside another screen.</summary>
public sealed class EquipRootModel : ModelBase
{
    public ReactiveProperty<EquipSubPresenterType> Type { get; } = new(EquipSubPresenterType.EquipList);

    /// <summary>The piece in the status window.</summary>
    public EquipDataModel? SelectEquip { get; set; }
    public EquipPartType CurrentPartType { get; set; } = EquipPartType.Weapon;
    public EquipListMode ListMode { get; set; }
    public EquipStrengthenMode StrengthenMode { get; set; }
    public float VerticleNormalizedPosition { get; set; } = 1;
    public float SellVerticleNormalizedPosition { get; set; } = 1;
    public float LimitBreakVerticleNormalizedPosition { get; set; } = 1;

    /// <summary>The ids of the pieces that this screen's list has marked as new.</summary>
    public HashSet<int> Marked { get; } = [];

    /// <summary>The character who is being equipped; null for none.</summary>
    public UnitModel? Chara { get; set; }
    public bool IsDirectStrengthen { get; private set; }

    /// <summary>
    /// Creates the model for the list from which a character's equipment is chosen. The list is shown inside another screen.
    /// </summary>
    public static EquipRootModel ForChoice(UnitModel chara, EquipPartType part) =>
        new()
        {
            Chara = chara,
            CurrentPartType = part,
            Type = { Value = EquipSubPresenterType.CharaEquip },
        };

    public void Restore(EquipPresenterElementsModel saved)
    {
        ListMode = saved.ListMode;
        StrengthenMode = saved.StrengMode;
        SelectEquip = saved.EquipData;
        CurrentPartType = saved.EquipPartType == EquipPartType.None ? EquipPartType.Weapon : saved.EquipPartType;
        VerticleNormalizedPosition = saved.VerticleNormalizedPosition;
        SellVerticleNormalizedPosition = saved.SellVerticleNormalizedPosition;
        LimitBreakVerticleNormalizedPosition = saved.LimitBreakVerticleNormalizedPosition;
        (Chara, IsDirectStrengthen) = (saved.Chara, saved.IsDirectStrengthen);
        Type.Value = saved.SubPresenter;
    }

    public EquipPresenterElementsModel Save() =>
        new(
            Type.Value,
            ListMode,
            StrengthenMode,
            CurrentPartType,
            SelectEquip,
            VerticleNormalizedPosition,
            SellVerticleNormalizedPosition,
            LimitBreakVerticleNormalizedPosition,
            Chara,
            IsDirectStrengthen
        );
}

public sealed class EquipRootView : HostView;

/// <summary>The equipment scene, which shows the smithy as its background.</summary>
public sealed class EquipRootPresenter(EquipRootModel model, EquipRootView view)
    : RootPresenterBase<EquipRootModel, EquipRootView>(model, view)
{
    const string Smithy = "bg_0007";

    protected override async Task Setup()
    {
        if (SceneController.CurrentPresenter?.PresenterElementsModel is EquipPresenterElementsModel saved)
            model.Restore(saved);
        await PreparationMood.Enter(Smithy);
        await Host(model.Type, view.roots);
    }
}
