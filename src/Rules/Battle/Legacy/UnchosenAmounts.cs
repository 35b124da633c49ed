namespace VEM.Rules.Battle.Legacy;

/// <summary>Formulas for amounts that no skill type uses. Statuses and releases have no amount.</summary>
static class UnchosenAmounts
{
    public static int ZORBattleSkillKnockBack(ZORBattleNote attacker, ZORBattleNote defender) =>
        ZORBattleCalculationManager.CaluculationKnockBack(attacker, defender);

    public static int ZORBattleSkillMove(ZORBattleSkillData effect) => effect.SkillValue1;

    public static long ZORBattleSkillRecoveryTeamHpType(ZORBattleTeam team, ZORBattleSkillData effect) =>
        PerTenThousand.Ceiling(effect.SkillValue1, team.MaxHP)
        + PerTenThousand.Ceiling(effect.SkillValue3 * team.Count(Trait.Attribute, effect.SkillValue2), team.MaxHP);

    public static long ZORBattleEnchantSkillRecoveryHp(ZORBattleNote attacker, ZORBattleSkillData effect) =>
        PerTenThousand.Ceiling(effect.SkillValue1, attacker.MaxHP);

    /// <summary>A wait, shortened by a fifth for each unit by which a rumble's winners fell short of outnumbering by four.</summary>
    public static int RumbleLoseWT(int wait, int odds) => (int)(IntegerMath.Nearest([0.2f, 0.4f, 0.6f, 0.8f, 1.0f], odds) * wait);
}
