/*
 * Turns a SoloRaidVisit into the records for the top screen and for the details of a stage. AsTop
 * makes one ranking and passes it to Listed for each stage, which adds the state, boss, rounds and
 * prizes. AsDetail describes a single round, real or practised. Both show daily counts, but only
 * the challenge stage gets scores. Building the top screen isn't free of effects, because StageOf
 * uses up the mark for the first view of a phase.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Creates the protocol's records for solo raids.</summary>
static class SoloRaidEntities
{
    /// <summary>
    /// Sent for a stage that isn't cleared yet; a cleared one gets the text about the day's used
    /// attempts instead.
    /// </summary>
    public const string SkipLockText = "このフェーズをクリアすると\nスキップできるようになります。";

    /// <summary>In percent. The boss gets larger from stage to stage.</summary>
    const int FirstScale = 92;
    /// <summary>
    /// Added once per stage number, so stage 1 has 92 + 4 = 96 percent and stage 4 has 92 + 16 =
    /// 108.
    /// </summary>
    const int ScaleStep = 4;

    static readonly EventBoss voices = new(Greetings: [(1, 1), (2, 1)], Answers: [(2, 1), (3, 1), (4, 8)]);

    public static SoloRaidEventTopEntity AsTop(this SoloRaidVisit visit)
    {
        var top = visit.Visit.Top<SoloRaidEventTopEntity>();
        (top.max_challenge_count, top.challenge_count) = (SoloRaid.DailyClears, visit.ClearsLeft);
        // Fights can still hold stages when the run is over, but they can't be continued then, so
        // they are left out.
        if (visit.Visit.IsRunning)
            top.challenge_stage =
            [
                .. visit.Progress.Fights.Keys.Select(id => new SoloRaidEventChallengingStageEntity { challenge_stage_id = id }),
            ];
        SoloRaidRanking ranking = visit.Ranking();
        top.stage_list = [.. visit.Raid.Event.Stages.Select(stage => Listed(visit, stage, ranking))];
        return top;
    }

    static SoloRaidEventStageListEntity Listed(SoloRaidVisit visit, EventStage stage, SoloRaidRanking ranking)
    {
        // Only the challenge is ranked, so the phases get an empty summary and no score sheet. The
        // player's own row is sent with each stage.
        bool isChallenge = visit.Raid.IsChallenge(stage);
        return new()
        {
            stage_data = StageOf(visit, stage),
            enemy_data = BossOf(visit, stage),
            total_enemy_list =
            [
                .. visit
                    .Raid.RoundsOf(stage)
                    .Select(
                        (round, place) =>
                            new SoloRaidEventTotalEnemyEntity { wave_count = place + 1, enemy_list = round.Opposition().Enemies() }
                    ),
            ],
            reward_list =
            {
                first_only = [.. stage.First.Select(reward => Prize(visit.Call.Describe(reward), visit.Visit.IsCleared(stage)))],
                drop = [.. stage.Drops.Select(drop => Prize(visit.Call.Describe(drop.Thing), isReceived: false))],
            },
            ranking_data = isChallenge ? ranking.Summary() : new(),
            wave_score_list = isChallenge && visit.Progress.Best.Length > 0 ? visit.Raid.Sheet(visit.Progress.Best) : [],
            my_ranking = ranking.OwnRow(),
        };
    }

    static SoloRaidEventStageEntity StageOf(SoloRaidVisit visit, EventStage stage)
    {
        // Decides most of the fields below: a phase can be skipped once it is cleared and sends no
        // challenge counts, while the challenge can't be skipped and sends its own.
        bool isChallenge = visit.Raid.IsChallenge(stage);
        bool isCleared = visit.Visit.IsCleared(stage);
        // Null means open. It is also tested before TakeFirst below, whose mark must not be spent
        // while the phase is locked or the event is over.
        string? lockText = visit.Visit.LockOf(stage);
        return new()
        {
            stage_no = stage.No,
            stage_id = stage.Id,
            stage_name = stage.Name,
            wave_count = visit.RoundNumber(stage),
            max_wave_count = visit.Raid.RoundsOf(stage).Length,
            is_challenge_stage = isChallenge.AsFlag(),
            max_challenge_count = isChallenge ? SoloRaid.DailyChallenges : 0,
            challenge_count = isChallenge ? visit.ChallengesLeft : 0,
            is_unlock = (lockText is null).AsFlag(),
            unlock_condition = lockText ?? "",
            // The screen opens on what is marked here. The challenge opens together with a phase, and must not hide it.
            is_first_view = (
                !isChallenge && lockText is null && visit.Visit.IsRunning && visit.Visit.Progress.TakeFirst($"phase {stage.No}")
            ).AsFlag(),
            is_clear = isCleared.AsFlag(),
            is_skip = (!isChallenge).AsFlag(),
            unlock_skip = (isCleared && !isChallenge).AsFlag(),
            lock_skip_popup_text = isCleared ? "本日の挑戦回数が残っていません。" : SkipLockText,
        };
    }

    static EventEnemyDataEntity BossOf(SoloRaidVisit visit, EventStage stage)
    {
        // The boss fights only in the last round. Stage 3 has two vanguard rounds before it, so in
        // rounds 1 and 2 the boss is shown with full HP, and in round 3 with what earlier damage
        // has left.
        bool isUp = visit.RoundNumber(stage) == visit.Raid.RoundsOf(stage).Length;
        EventEnemyDataEntity boss = voices.AsEntity(stage, isUp ? visit.Visit.HpLeft(stage) : stage.MaxHp);
        boss.scale = FirstScale + ScaleStep * stage.No;
        return boss;
    }

    /// <summary>
    /// Drops pass false for isReceived because they can be found again, while first rewards count
    /// as received once the stage is cleared.
    /// </summary>
    static SoloRaidEventClearRewardEntity Prize(Description thing, bool isReceived) =>
        new()
        {
            is_receive = isReceived.AsFlag(),
            reward_type = thing.Type,
            reward_id = thing.Id,
            reward_count = thing.Count,
            rarity = thing.Rarity,
            name = thing.Name,
            detail = thing.Text,
            illust_id = thing.Illust,
            have_count = thing.Held,
        };

    /// <param name="practised">The round of a practice battle; 0 for the next real one.</param>
    public static SoloRaidStageDetailResultEntity AsDetail(this SoloRaidVisit visit, EventStage stage, int practised)
    {
        // Practice names its round itself and leaves the player's place in the real fight out of
        // account. For the same reason, the HP below is full in practice.
        int number = practised == 0 ? visit.RoundNumber(stage) : practised;
        EventStage round = visit.Round(stage, number);
        // The general stage record is filled first and then overwritten where a raid differs.
        // Stamina is 0 because daily counts limit the raid instead.
        var detail = visit.Call.AsDetail<SoloRaidStageDetailResultEntity>(
            round.AsStage() with
            {
                Stamina = 0,
            },
            visit.Visit.Progress.Stages
        );
        detail.enemy_list = round.Opposition().Enemies();
        // It can only be skipped from the top screen.
        detail.is_skip = 0;
        detail.is_unlock = 1;
        detail.daily_clearable_count = visit.ClearsLeft;
        (detail.wave_count, detail.max_wave_count) = (number, visit.Raid.RoundsOf(stage).Length);
        (detail.enemy_hp, detail.max_enemy_hp) = ((int)(practised == 0 ? visit.Visit.HpLeft(round) : round.MaxHp), (int)round.MaxHp);

        bool isChallenge = visit.Raid.IsChallenge(stage);
        // With no challenge left but one being fought, the count below becomes min(3, 0 + 1) = 1.
        // The cap keeps it from exceeding the maximum when all 3 are left and a fight is still
        // open.
        var (left, most) = isChallenge ? (visit.ChallengesLeft, SoloRaid.DailyChallenges) : (visit.ClearsLeft, SoloRaid.DailyClears);
        // The count that the current fight has used still belongs to it. Otherwise the day's last fight could not be continued.
        (detail.challenge_count, detail.max_challenge_count) = (Math.Min(most, left + visit.IsFought(stage).AsFlag()), most);
        if (isChallenge)
        {
            (detail.wave_score_list, detail.wave_high_score_list) = (
                visit.Raid.Sheet(visit.Progress.Attempt),
                visit.Raid.Sheet(visit.Progress.Best)
            );
            // Best is the attempt with the highest total, finished or not, so this can exceed the
            // score of an attempt that got further.
            detail.highest_score = visit.Progress.Best.Total();
        }
        return detail;
    }
}
