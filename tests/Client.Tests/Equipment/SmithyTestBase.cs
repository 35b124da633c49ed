using VEM.Server;

namespace VEM.Tests.Equipment;

/// <summary>
/// A test on the screen that strengthens equipment. The test chooses the player's equipment, and the screen shows the first piece.
/// </summary>
public abstract class SmithyTestBase : EquipScreenTestBase
{
    protected const int Coin = ItemTable.Coin;

    /// <summary>A pendant that can awaken and resonate.</summary>
    protected const int Pendant = 31003;

    protected static SmithyPrices Prices => SmithyPrices.Values;
    protected static int StandIn => Prices.StandIn;
    protected static SmithyPrices.Ore WeakestOre => Prices.Ores[0];

    protected static OwnedEquipment Grown =>
        new()
        {
            Id = Pendant,
            Level = EquipmentTable.Get(Pendant).Grade.Caps[^1],
            LimitBreaks = EquipmentTable.Get(Pendant).Grade.MaxLimitBreaks,
        };
    protected static OwnedEquipment Awakened => Grown with { Enchants = [new(4000, 2), new(4001, 3), new(4002, 4), new(3000, 5)] };

    protected SmithyTestBase() => HasSpentAllOres = true;

    /// <summary>Whether the player has already agreed to spend the last ores, and is not asked again.</summary>
    protected static bool HasSpentAllOres
    {
        set => GameManager.Instance.SaveManager.SetValue(SaveManager.Key.HasSpentAllOres, value ? 1 : 0);
    }

    protected OwnedEquipment Piece => Book.Get(1);

    protected int Held(int item) => play.Held(item);

    /// <summary>Returns whether a button is greyed out. Such a button still accepts taps, and then says what is missing.</summary>
    protected bool IsDimmed(string button) => play.Find(button)!.Get<CanvasGroup>()?.Tint == UIUtility.disabledColor;

    protected void Hold(int item, int count) => play.SetHeld(Reward.Item(item, count));

    protected void Open(params OwnedEquipment[] pieces)
    {
        Own(pieces);
        Reopen();
    }

    protected void Reopen(Presenter? from = null) =>
        play.GoTo(
            Presenter.Equip,
            new EquipPresenterElementsModel(EquipSubPresenterType.EquipStrengthen, EquipData: new() { U_Id = 1 }, IsDirectStrengthen: true),
            from
        );

    /// <summary>Taps these buttons one after another, and waits for the animations after each.</summary>
    protected void Tap(params string[] names)
    {
        foreach (string name in names)
        {
            play.Tap(name, near: name == "Plus" ? ItemTable.Get(WeakestOre.Item).Name : null);
            play.Host.Run(5);
        }
    }
}
