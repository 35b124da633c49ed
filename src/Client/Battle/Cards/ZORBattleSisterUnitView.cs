using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A sister's picture with her gauge as a ring around it.</summary>
[FromTemplate]
public sealed class ZORBattleSisterUnitView : BattleView
{
    Image charaImage = null!;
    Image gaugeImage = null!;
    SceneObject[] whenFull = [];

    public int Index { get; set; }

    protected internal override async Task Prepare()
    {
        ZORBattleUnit? sister = SetUp.player_sister_list.Units().ElementAtOrDefault(Index);
        Object.SetActive(sister is not null);
        gaugeImage.FillAmount = 0;
        if (sister is not null)
            charaImage.Sprite = await Assets.Load<Sprite>(UnitLooks.Sister(sister));
    }

    protected override void Update()
    {
        if (!IsBound || Index >= Fight.Sisters.PlayerSisterUnitList.Count)
            return;
        ZORBattleSisterUnit sister = Fight.Sisters.PlayerSisterUnitList[Index];
        float share = Math.Min((float)sister.ActiveSkillGaugeNow / Math.Max(sister.ActiveSkillGaugeMax, 1), 1);
        gaugeImage.FillAmount += Math.Clamp(share - gaugeImage.FillAmount, -4 * Clock.Delta, Clock.Delta);
        foreach (SceneObject part in whenFull)
            part.SetActive(share >= 1);
    }
}
