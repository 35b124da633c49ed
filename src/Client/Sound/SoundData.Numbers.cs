namespace VEM.Sound;

public static partial class SoundData
{
    public enum Se
    {
        None = -1,
    }

    public enum Jingle
    {
        Jingle01 = 0,
    }

    /// <summary>The sounds of battles. The value is the number in the name of the file.</summary>
    public enum BattleSe
    {
        None = -1,
        NormalAttackCutin = 1001,
        ExSkillCutin = 1002,
        QTEOk = 1003,
        QTEGood = 1004,
        QTEPerfect = 1005,
        Charge = 1006,
        ExSkillOk = 1007,
        Stun = 1008,
        UnisonRumbleStart = 1009,
        UnisonCutinSlide = 1010,
        UnisonCutinWait = 1011,
        UnisonCutinDeploy = 1012,
        Rumble = 1013,
        Finish = 1016,
        Winner = 1017,
        Lose = 1018,
        OverKill = 1019,
        Wave = 1020,
        Warning = 1021,
        ExSkillInvoke = 1022,
        SisterSkillInvoke = 1027,
        RankUp = 2101,
        B_Decision = 2111,
        S_Decision = 2112,
        Select = 2113,
    }

    /// <summary>
    /// The music of battles, by the names of the files. The loop of an intro has the next number, except that the three rank intros share
    /// loop 0.
    /// </summary>
    public enum Bgm
    {
        BGM_B002_loop = 0,
        BGM_B002_RankB_intro = 1,
        BGM_B002_RankS_intro = 2,
        BGM_B002_RankG_intro = 3,
        BGM_B003_intro = 4,
        BGM_B003_loop = 5,
        BGM_B005_intro = 6,
        BGM_B005_loop = 7,
        BGM_H005_intro = 8,
        BGM_H005_loop = 9,
        BGM_V019 = 10,
    }

    /// <summary>The lines that characters say in battle. The value is the number in the name of the file.</summary>
    public enum Voice
    {
        None = -1,
        ClickBattleStart1 = 3,
        ClickBattleStart2 = 4,
        QTEPerfect = 5,
        MyTurnOverHp50 = 6,
        MyTurnUnderHp50 = 7,
        MyTurnUnderHp20 = 8,
        ClickCommandAttackButton = 9,
        ClickCommandChargeButton = 10,
        ClickCommandUnisonButton = 11,
        NormalAttackCutin = 12,
        NormalAttackEXCutin = 13,
        NormalAttackEXCutinCritical = 14,
        NormalAttackEffect = 15,
        UnisonLeaderSelect = 19,
        UnisonAttackCutin = 20,
        UnisonAttackEffect = 21,
        ExSkillBefor1 = 22,
        ExSkillBefor2 = 23,
        ExSkill1 = 24,
        ExSkill2 = 25,
        RumbleWin = 27,
        RumbleLose = 29,
        Stun = 30,
        CommonDamage = 32,
        UnisonAttackDamage = 33,
        AttackEnd = 34,
        Defeat = 35,
        Cheering = 36,
        BattleWin = 37,
        BattleWinGod = 38,
        BattleLose = 39,
        BattleBeforeStart = 87,
        BattleStart = 88,
        Unison = 89,
        Rumble = 90,
        FinishByNormalAttack = 91,
        Finish = 92,
        ExBurstSkillBefor = 900,
        ExBurstSkill = 901,
        ExBurstSkill1Befor = 902,
        ExBurstSkill1 = 903,
        BossAppearance1 = 9998,
        BossAppearance2 = 9999,
    }
}
