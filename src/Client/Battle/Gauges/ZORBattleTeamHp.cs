using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A team's HP, including those above the maximum. In some modes it shows the number of enemies or the damage instead.</summary>
[FromTemplate]
public sealed class ZORBattleTeamHp : Component
{
    TrailingGauge gauge = null!;
    Label hpText = null!;
    Image fullOverHeal = null!;
    Image regeneFlash = null!;

    ZORBattleTeam? team;
    long hpValue = -1;
    bool isKnockedOut;

    long Left =>
        isKnockedOut ? 0
        : team!.HasOwnHp ? team.DefeatCount
        : team.HP;

    float Share => team!.MaxHP > 0 ? (float)Left / team.MaxHP : 0;

    public void Initialize(ZORBattleTeam side)
    {
        team = side;
        gauge.OverRoom = side.OverHealRate / 10_000f;
        gauge.Rise(Share);
        // Hide the bar in damage challenges: only the damage counts there, so the bar would never change.
        gauge.Object.SetActive(!side.IsDamageChallenge);
    }

    public void Show(HpChange change)
    {
        if (team is null)
            return;
        isKnockedOut |= change == HpChange.KnockedOut;
        gauge.Show(Share, holdsTrail: change == HpChange.Hit);
        if (change == HpChange.Settled)
            gauge.Settle();
    }

    protected override void LateUpdate()
    {
        if (team is null)
            return;
        // Update the gauge in every frame, because there is no event when the number of beaten enemies changes.
        gauge.Show(Share);
        long number = team.IsDamageChallenge ? team.TotalRecivedDamage : Left;
        if (number != hpValue)
        {
            hpValue = number;
            hpText.Text = $"{number}";
        }
        fullOverHeal.Alpha = gauge.IsOverFull ? 1 : 0;
        regeneFlash.Alpha = team.RegeneSkill is null ? 0 : Blink.Pulse * 0.6f;
    }
}
