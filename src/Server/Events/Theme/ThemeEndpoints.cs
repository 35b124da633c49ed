/*
 * Answers the top screen and the stage details of a theme event. Top joins two sources: the visit
 * gives the player's progress and the stages, while Theme gives the tags, the trophies and their
 * scores. Row and the two Describe methods turn these into the client's records. Details are left
 * to ThemeFamily, and both use ThemeBonus, so the bonuses shown here are the ones applied in
 * battle.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class ThemeEndpoints : IEndpoints
{
    /// <summary>The names of the normal stages' classes, starting with the first.</summary>
    static readonly string[] classes = ["初級", "中級", "上級", "超級"];

    public void Add(EndpointTable table)
    {
        table.On<ThemeEventRequest, ThemeEventTopEntity>(ApiName.ThemeEventTop, Top);
        table.On<QuestStageDetailRequestEntity, ThemeEventStageDetailEntity>(ApiName.ThemeEventStageDetail, (call, request) =>
            new ThemeFamily().Detail<ThemeEventStageDetailEntity>(call, request.stage_id)
        );
    }

    static ThemeEventTopEntity Top(Call call, ThemeEventRequest request)
    {
        EventVisit visit = call.VisitEvent(request.quest_id, EventKind.Theme);
        Theme theme = Theme.Of(visit.Event);
        // Tabs keep their order, but each tab is turned round: stages 1, 2, 3, 4 are sent as 4, 3,
        // 2, 1.
        EventStage[] stages = [.. visit.Event.Tabs.SelectMany(tab => Enumerable.Reverse(tab.Stages))];
        var top = visit.Top<ThemeEventTopEntity>();
        // The client gets the event's Look here, not its quest id.
        top.event_id = visit.Event.Look;
        top.event_pattern = visit.Event.Pattern;
        top.event_top_unit = visit.Host();
        top.stage_data = [.. stages.Select(stage => Row(visit, stage))];
        top.reward_list = visit.StepRewards(stages);
        // Decided by whether there are step rewards, not by looking for a challenge stage. It
        // therefore has to follow the line that fills reward_list.
        top.has_challenge_stage = (top.reward_list.Length > 0).AsFlag();
        top.theme_data = Describe(call, theme);
        // Each trophy of the event needs an entry in Scores, or the lookup throws and the whole
        // screen fails.
        top.trophy_list = [.. theme.Trophies.Select(trophy => Describe(call, trophy, theme.Scores[trophy.Id]))];
        return top;
    }

    /// <summary>
    /// A stage and its tab can be locked separately, so both locks are sent. A stage counts as a
    /// challenge for the client when it has neither first rewards nor drops, while battle_ct and
    /// the unlock text go by IsDamageChallenge.
    /// </summary>
    static ThemeEvenStageListEntity Row(EventVisit visit, EventStage stage)
    {
        StageResults.Best best = visit.Progress.Stages.Of(stage.Id);
        (string? locked, string? tabLocked) = (visit.LockOf(stage), visit.LockOf(visit.Event.TabOf(stage)));
        // Stages after the fourth share the panels of rank 4. A locked normal stage names the
        // class before its own: stage 3 has rank 3 and takes classes[1], the second class. Stage 1
        // has no class before it, so a lock on it would make the index -1 and throw.
        int rank = Math.Min(stage.No, classes.Length);
        return new()
        {
            stage_no = stage.No,
            stage_id = stage.Id,
            stage_name = stage.Name,
            is_unlock = (locked is null).AsFlag(),
            // The row of a normal stage shows its class, but not always its name.
            unlock_condition = locked is null || stage.IsDamageChallenge ? locked ?? "" : $"{classes[rank - 2]}クリアで解放",
            is_clear = visit.IsCleared(stage).AsFlag(),
            highest_rank = best.Rank,
            highest_score = best.Score,
            boss_unit_id = stage.Boss.Id,
            boss_unit_illust_id = stage.Boss.Id,
            boss_name = stage.Boss.Name,
            attr_type = (int)stage.Boss.Attribute,
            cost_stamina = stage.Stamina,
            quest_panel_file_name = $"quest_panel_theme_{rank}",
            quest_panel_rank_file_name = $"quest_panel_rank_{rank}",
            quest_panel_stageimg_file_name = $"quest_panel_stageimg_{stage.PanelName}",
            is_challenge = (stage.First.Length + stage.Drops.Length == 0).AsFlag(),
            highest_total_damage = visit.BestDamage(stage),
            hp_step_data = visit.HpSteps(stage),
            battle_ct = stage.IsDamageChallenge ? stage.Counts : 0,
            is_unlock_tab = (tabLocked is null).AsFlag(),
            unlock_condition_tab = tabLocked ?? "",
        };
    }

    /// <summary>Characters with the highest bonus come first.</summary>
    static ThemeCharaDataEntity Describe(Call call, Theme theme) =>
        new()
        {
            theme_list =
            [
                .. theme.Tags.Select(tag => new ThemeTagDataEntity
                {
                    theme_type = (int)tag.Trait,
                    theme_value = tag.Value,
                    theme_text = tag.Text,
                }),
            ],
            effect_unit_list =
            [
                .. from who in CharacterTable.All
                let bonus = theme.BonusOf(who.Id)
                where bonus.Total > 0
                orderby bonus.Total descending, who.Id
                select new ThemeUnitEntity
                {
                    // Only characters with a total above 0 get this far. Equal totals are ordered
                    // by id, which keeps the list in the same order from call to call.
                    unit_id = who.Id,
                    unit_illust_id = who.Id,
                    character_name = who.Name,
                    unit_name = who.Nickname,
                    is_possession = (call.Held(Reward.Character(who.Id)) > 0).AsFlag(),
                    effect_list = bonus.AsEffects(),
                },
            ],
        };

    /// <summary>
    /// The trophy's Stage counts from 1 and must be within classes: stage 2 takes classes[1], and
    /// anything above 4 throws.
    /// </summary>
    static TrophyListEntity Describe(Call call, Trophy trophy, int score)
    {
        TrophyLook look = TrophyTable.LookOf(trophy.Id);
        // Either 0 or 1, so it serves as the count and as the flag. Winning a trophy again doesn't
        // raise it.
        int held = call.Player.Get<TrophyBook>().Won.ContainsKey(trophy.Id).AsFlag();
        return new()
        {
            item_id = look.Id,
            name = look.Name,
            detail = look.Text,
            rarity = look.Rarity,
            illust_id = look.Illust,
            have_count = held,
            is_possession = held,
            stage_text = classes[trophy.Stage - 1],
            score = $"スコア {score} 以上",
        };
    }
}
