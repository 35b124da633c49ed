namespace VEM.Equipment;

/// <summary>The frames of an awakened piece, what they can hold, and the price of each kind of draw.</summary>
public sealed class EquipEnchantDataModel
{
    readonly Subject<Unit> onChanged = new();
    readonly Dictionary<int, MaterialModel[]> costs;

    public EquipEnchantDataModel(EquipEnchantDataResultEntity data)
    {
        Ranges = new EnchantRanges(data.lottery_skill_enchant_list);
        Frames = Ranges.Pair(data.enchant_frame_list);
        IsRecovery = data.have_temp_data > 0;
        costs = data.cost_mtrl_list.ToDictionary(
            cost => cost.cost_type,
            cost => (MaterialModel[])[Cost(cost.mtrl_data), Cost(cost.currency_data)]
        );

        static MaterialModel Cost(EquipEnchantMaterialEntity item) => MaterialModel.Of(item, item.cost_count);
    }

    public EnchantRanges Ranges { get; }
    public EquipEnchantFrameSkillPairModel[] Frames { get; private set; }

    /// <summary>A draw of an earlier visit waits on the server.</summary>
    public bool IsRecovery { get; set; }
    public bool IsRareOpen => EnchantTarget.Rare.Among(Frames) is [{ FrameModel.IsEnchantRelease: true }, ..];

    /// <summary>The frames or the holdings have changed.</summary>
    public Observable<Unit> OnChanged => onChanged;

    /// <summary>Their use counts are what one draw takes.</summary>
    public MaterialModel[] CostOf(EnchantTarget target) => costs.GetValueOrDefault(target.CostKey, []);

    public bool CanEnchant(EnchantTarget target) => CostOf(target).All(material => material.IsHeld);

    /// <summary>Takes a draw's price from the holdings that every kind of draw shows.</summary>
    public void Pay(EnchantTarget target)
    {
        foreach (MaterialModel paid in CostOf(target))
        {
            foreach (MaterialModel held in costs.Values.SelectMany(cost => cost).Where(held => held.Id == paid.Id))
                held.Spend(paid.GetUseCount());
        }
        onChanged.OnNext(Unit.Default);
    }

    public void Adopt(EquipEnchantFrameSkillPairModel[] frames)
    {
        Frames = frames;
        onChanged.OnNext(Unit.Default);
    }
}
