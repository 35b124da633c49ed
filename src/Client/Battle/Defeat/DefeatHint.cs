using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>A hint after a lost fight.</summary>
/// <param name="About">The topic of the hint, in one or two words.</param>
public sealed record DefeatHint(string About, string Text)
{
    const int Most = 3;
    const int ManyRumbles = 2;

    /// <summary>Below this fraction of the recommended power, no tactics would have helped.</summary>
    const double FarTooWeak = 0.7;
    const string Elements = "炎水雷光闇";

    /// <summary>Returns the most important hints for a lost fight, in order of importance.</summary>
    public static DefeatHint[] Of(Fight fight, BattleEndStatus status, BattleEnding ending)
    {
        BattleBriefing? briefing = ending.Battle.Briefing;
        DefeatHint? power = LackOfPower(briefing, out bool isFarTooWeak);
        BattleEndBattleDataEntity done = ending.Statistics;
        // Stories bring their own team, which can't be changed or trained.
        bool isOwnTeam = !ending.Battle.IsStory;
        DefeatHint?[] hints =
        [
            KeptWounds(ending),
            fight.Player.HasFallenByReflection
                ? new("反射", "攻撃がはね返されて、最後のHPがなくなった。HPが少ないときは、はね返す敵への攻撃をひかえよう。")
                : null,
            isFarTooWeak ? power : null,
            status == BattleEndStatus.TimeOver
                ? new(
                    "時間",
                    $"{(isOwnTeam ? "攻撃力の高い仲間や、相手が苦手な属性の仲間" : "EXスキルやユニゾン")}で、早めに決着をつけよう。"
                )
                : null,
            HintAbout(fight, briefing),
            WeakGauge(done),
            LostRumbles(done),
            briefing is { IsForOneAttribute: true } ? null : Element(fight),
            isFarTooWeak ? null : power,
            isOwnTeam ? EmptyPlaces(fight) : null,
            done.unison_attack_count == 0 ? new("ユニゾン", "何人かで同時に攻撃すると、ひとりずつよりもずっと強い。") : null,
            done.ex_skill_data.Length == 0 ? new("EXスキル", "EXゲージがたまったら、攻撃のすぐあとにEXスキルを使おう。") : null,
            isOwnTeam
                ? new("強化", "レベルやスキル、装備を強化すると、HPと攻撃力が上がる。")
                : new("チャージ", "敵の番がまだ先なら、「チャージ」で次の攻撃を強くしよう。"),
        ];
        return [.. hints.OfType<DefeatHint>().Take(Most)];
    }

    static DefeatHint? KeptWounds(BattleEnding ending) =>
        ending.Result.remain_boss_hp is > 0 and long left && left < ending.Start.wave_list[^1].max_enemy_team_hp
            ? new("残りHP", $"ボスが受けたダメージは残っている。次はHP{left}から戦える。")
            : null;

    static DefeatHint? LackOfPower(BattleBriefing? briefing, out bool isFarTooWeak)
    {
        (int team, int wanted) = (briefing?.TeamPower ?? 0, briefing?.Stage.hint_power ?? 0);
        isFarTooWeak = team < wanted * FarTooWeak;
        return team < wanted ? new("戦力", $"推奨戦力は{wanted}、このチームは{team}。強化するか、もっと強い仲間を入れよう。") : null;
    }

    /// <summary>
    /// Returns a hint about a remaining enemy whose skills the stage describes: the boss if possible, otherwise the strongest.
    /// </summary>
    static DefeatHint? HintAbout(Fight fight, BattleBriefing? briefing) =>
        (
            from note in fight.Enemy.Units
            join told in briefing?.Stage.enemy_list ?? [] on note.UnitData.IllustId equals told.unit_illust_id
            where told.skill_data.Length > 0
            orderby told.is_boss descending, told.power descending
            select new DefeatHint("強敵", $"{told.character_name}：{told.unit_detail}")
        ).FirstOrDefault();

    /// <summary>Returns a hint if the team has never broken a weak gauge.</summary>
    static DefeatHint? WeakGauge(BattleEndBattleDataEntity done) =>
        done.break_count == 0 ? new("弱点ゲージ", "ボスのSPスキルは、その前に弱点ゲージをけずりきれば止められる。") : null;

    static DefeatHint? LostRumbles(BattleEndBattleDataEntity done) =>
        done.rumble_attack_count - done.rumble_win_count is >= ManyRumbles and var lost
            ? new("ランブル", $"力くらべに{lost}回負けた。「LOSE」の印が出たら、チャージするか、敵を押しかえして、ぶつかるのをさけよう。")
            : null;

    /// <summary>Returns a hint about the enemies' attribute against which the team is weakest; null if there is none.</summary>
    static DefeatHint? Element(Fight fight)
    {
        int worst = 0;
        int handicap = 0;
        foreach (int theirs in fight.Enemy.Units.Select(note => note.UnitData.AttrType).Distinct())
        {
            int resisted = fight.Player.Units.Sum(note => Handicap(note.UnitData.AttrType, theirs));
            if (resisted > handicap)
                (worst, handicap) = (theirs, resisted);
        }
        int bane = ZORBattleUtility.BaneOf(worst);
        if (handicap == 0 || bane == 0)
            return null;
        return new("属性", $"{NameOf(worst)}属性の敵には、{NameOf(bane)}属性の攻撃がよく効く。");

        static int Handicap(int own, int theirs) =>
            ZORBattleUtility.OfAttributes(own, theirs, isPlayerAttacking: true) switch
            {
                AbilityCompatibility.Resist => 1,
                AbilityCompatibility.Week => -1,
                _ => 0,
            };

        static char NameOf(int element) => Elements[element - 1];
    }

    static DefeatHint? EmptyPlaces(Fight fight) =>
        ZORBattleTeam.LaneCount - fight.Player.Units.Count is > 0 and int empty
            ? new("編成", $"チームに空きが{empty}つある。仲間がふえるほど、HPも攻撃の回数もふえる。")
            : null;
}
