using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A unit's way to its awakening: a row of lamps, or a number where they would be too many.</summary>
public sealed class ZORBattleSpecificGaugeView : BattleView
{
    [FromTemplate]
    SceneObject body = null!;

    [FromTemplate]
    Image icon = null!;

    [FromTemplate]
    SceneObject glow = null!;

    [FromTemplate]
    SceneObject[] rumpOn = [];

    [FromTemplate]
    CountLabel rumpOverText = null!;

    public ZORBattleNote? Note
    {
        get;
        set
        {
            field = value;
            icon.Sprite = value is null ? null : Assets.Get<Sprite>(IconOf(value.UnitData));
            rumpOverText.Format = $"{{0}}<size=70%>/{value?.UnitData.SpecificGaugeData.gauge_count}</size>";
            rumpOverText.Show(-1);
        }
    }

    static string IconOf(ZORBattleUnit unit) => $"Assets/AssetBundles/Sprites/Skill/specific_{unit.SpecificGaugeData.icon_id:0000}.png";

    protected internal override Task Prepare() => Assets.LoadAll<Sprite>(SetUp.player_unit_list.Units().Select(IconOf));

    protected override void Update()
    {
        if (!IsBound)
            return;
        ZORBattleSpecificSkillData? gauge = Note?.SpecificSkillData;
        body.SetActive(gauge is { MaxGauge: > 0 });
        if (gauge is not { MaxGauge: > 0 })
            return;
        bool hasLamps = gauge.MaxGauge <= rumpOn.Length;
        for (int i = 0; i < rumpOn.Length; i++)
        {
            rumpOn[i].Parent!.SetActive(hasLamps && i < gauge.MaxGauge);
            rumpOn[i].SetActive(i < gauge.NowGauge);
        }
        rumpOverText.Object.SetActive(!hasLamps);
        rumpOverText.Show(Math.Clamp(gauge.NowGauge, 0, gauge.MaxGauge));
        glow.SetActive(gauge.IsAwakening);
    }
}
