using VEM.Engine;
using VEM.Rewards;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>Sets the value of the surrounding widget, such as a number or a rarity, for screenshots of templates.</summary>
public sealed class NumberSample : Sample
{
    public int Value { get; set; }
    public bool Comma { get; set; }
    public int Unit { get; set; }

    protected override void Fill()
    {
        SceneObject parent = Object.Parent!;
        parent.Get<SpriteCounterView>()?.SetCount(Value, Comma);
        parent.Get<SpriteCounterView>()?.UpdateItemUnitType(Unit);
        parent.Get<TypePanelView>()?.SetType(Value);
        parent.Get<RaceView>()?.UpdateRace(Value);
        parent.Get<LimitView>()?.UpdateView(Value);
        parent.Get<RarityView>()?.UpdateRarity(Value, 5, true);
        parent.Get<AttributeView>()?.UpdateAttribute(Value);
        if (parent.Get<SlidersPhasedChanger>() is { } gauge)
            gauge.Value = Value;
    }
}
