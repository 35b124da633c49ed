namespace VEM.Equipment;

public enum EquipStrengthenPageType
{
    Default = 0,
    MaxBreakLimit = 1,
    CanAwake = 2,
    Awoke = 3,
}

/// <summary>The tabs of the smithy. How far a piece has grown decides which tabs there are.</summary>
public sealed class EquipStrengthenModel : ModelBase
{
    /// <param name="LockText">The condition that unlocks the tab; empty if the tab isn't locked.</param>
    sealed record Tab(EquipStrengthenMode Mode, string Text, string LockText = "");

    static readonly Tab level = new(EquipStrengthenMode.Strengthen, "装備強化");
    static readonly Tab limitBreak = new(EquipStrengthenMode.LimitBreak, "上限解放");
    static readonly Tab awake = new(EquipStrengthenMode.Awake, "武具覚醒");
    static readonly Tab resonance = new(EquipStrengthenMode.Resonance, "覚醒強化");
    static readonly Tab enchant = new(EquipStrengthenMode.Enchant, "エンチャント");

    public TabModel TabModel { get; } = new();

    /// <summary>Returns the mode in which the smithy opens: usually the next step of the piece's growth.</summary>
    public static EquipStrengthenMode GetStrengthenMode(EquipDataModel piece) =>
        piece switch
        {
            _ when piece.EquipLevel < piece.MaxEquipLevel => EquipStrengthenMode.Strengthen,
            _ when piece.LimitBreakCount < piece.MaxLimitBreakCount => EquipStrengthenMode.LimitBreak,
            { MaxResonanceCount: < 1 } => EquipStrengthenMode.Strengthen,
            { IsEquipAwake: false } => EquipStrengthenMode.Awake,
            _ when piece.ResonanceCount < piece.MaxResonanceCount => EquipStrengthenMode.Resonance,
            _ => EquipStrengthenMode.Enchant,
        };

    public static EquipStrengthenPageType GetPageType(EquipDataModel piece) =>
        piece switch
        {
            { IsEquipAwake: true } => EquipStrengthenPageType.Awoke,
            { CanEquipAwake: true } => EquipStrengthenPageType.CanAwake,
            { MaxResonanceCount: > 0 } when piece.LimitBreakCount == piece.MaxLimitBreakCount => EquipStrengthenPageType.MaxBreakLimit,
            _ => EquipStrengthenPageType.Default,
        };

    /// <param name="mode">The mode whose tab is selected; null for none.</param>
    public void SetupTab(EquipStrengthenMode? mode, EquipStrengthenPageType page)
    {
        Tab[] tabs = page switch
        {
            EquipStrengthenPageType.MaxBreakLimit => [level, awake with { LockText = "最大レベルにすることで武具覚醒機能が解放されます" }],
            EquipStrengthenPageType.CanAwake =>
            [
                level,
                awake,
                enchant with
                {
                    LockText = "武具覚醒を行うことでエンチャント機能が解放されます",
                },
            ],
            EquipStrengthenPageType.Awoke => [level, resonance, enchant],
            _ => [level, limitBreak],
        };
        TabModel.SetTabsValue([.. tabs.Select(Item)]);

        TabItemModel Item(Tab tab, int id) =>
            new(
                id,
                isUnlocked: tab.LockText.Length == 0,
                selected: tab.Mode == mode,
                tab.Text,
                (int)tab.Mode,
                isGrayOut: false,
                tab.LockText
            );
    }
}
