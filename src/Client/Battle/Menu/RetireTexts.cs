using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The texts about giving up a battle, which depend on the kind of quest.</summary>
public static class RetireTexts
{
    const string CostsStamina = "リタイアするとクエスト報酬を獲得できず、\nスタミナが１消費されます。\n\nよろしいですか？";
    const string Plain = "リタイアしますが、よろしいですか？";
    const string LosesDamage = "リタイアすると与えたダメージは破棄されますが、\nよろしいですか？";
    const string KeepsTries = "\n※挑戦回数は減少しません。";
    const string KeepsBossTicket = "\n※ボスチケットは消費されません。";

    public static string Of(BattlePresenterElementsModel battle)
    {
        BattleStartResultEntity start = battle.BattleStartResult;
        return (battle.QuestType, battle.QuestCategory, (BattleMode)start.battle_mode) switch
        {
            _ when battle.IsStory || battle.LessonReplay is not null => Plain,
            (QuestType.Finis, _, _) => Plain,
            (_, _, BattleMode.DamageChallengeAtMode or BattleMode.DamageChallenge) => Plain + "\n※トータルダメージは記録されません。",
            (QuestType.Event, QuestCategory.BossRush or QuestCategory.FinisEvent, _) => Plain,
            (QuestType.Event, QuestCategory.WorldRaidEvent, _) => LosesDamage,
            (QuestType.Event, QuestCategory.SoloRaidEvent, _) => battle.IsMockBattle ? Plain : LosesDamage + "\n※戦闘回数は減少しません。",
            (_, QuestCategory.StampedeEvent, _) => start.guerrilla_boss_flag == 1 ? LosesDamage : Plain + "\n※アイテムは消費されません。",
            (QuestType.Practice, _, _) when battle.CostType == (int)SearchQuestCountType.Rewardup => Plain,
            (QuestType.Patrol or QuestType.Practice, _, _) => Plain + KeepsTries,
            (QuestType.Camp, _, _) => battle.IsMockBattle ? Plain : Plain + KeepsTries,
            (QuestType.Event, QuestCategory.ThemeEvent, BattleMode.OnlyBoss) => Plain,
            (QuestType.Event, QuestCategory.StoryEvent, _) => battle.CostType != 0 ? Plain + KeepsBossTicket : CostsStamina,
            (QuestType.Event, _, BattleMode.OnlyBoss) => LosesDamage + KeepsBossTicket,
            _ => battle.QuestCostType == BattleStartRequestEntity.CostTypeItem ? Plain + "\n※チケットは消費されません。" : CostsStamina,
        };
    }
}
