using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The top screen of the camp quest, releasing and giving up bosses, and the button on the quest screen.</summary>
sealed class CampEndpoints : IEndpoints, IQuestTopPart, IHomePart
{
    /// <summary>The protocol's <c>quest_type</c> for the day with all camps.</summary>
    const int AllCamps = 303;
    const int NoCounter = -1;

    public void Add(EndpointTable table)
    {
        table.On(ApiName.CampTop, call => Top(new CampVisit(call)));
        table.On(ApiName.CampStageRetire, Retire);
        table.On<QuestCampStageUnlockRequest, QuestCampStageUnlockEntity>(ApiName.CampStageUnlock, Release);
    }

    public void Fill(Call call, QuestTopResultEntity top) => top.camp.is_batch = HasBadge(call).AsFlag();

    public void Fill(Call call, HomeDataResultEntity home) => home.footer_data.camp_quest_batch = HasBadge(call).AsFlag();

    /// <summary>Whether there is a released boss, who escapes at midnight, or a mission's reward to receive.</summary>
    static bool HasBadge(Call call) =>
        call.RunningEvents(EventKind.Camp)
            .Any(visit => visit.Lock is null && (call.Player.Get<CampBook>().HasBoss(call.Today) || visit.MissionBadge() > 0));

    static QuestCampStageUnlockEntity Release(Call call, QuestCampStageUnlockRequest request)
    {
        var camp = new CampVisit(call);
        camp.Release(camp.Enter(request.stage_id));
        return new() { challenge_count = camp.Book.Tries };
    }

    /// <summary>
    /// The insurance only counts a boss who was fought. If he has already escaped at midnight, this still succeeds, but the escape counts
    /// only once.
    /// </summary>
    static QuestCampTopEntity Retire(Call call)
    {
        var book = call.Player.Get<CampBook>();
        if (book.Released == 0)
            throw Refusal.Notice("解放中のボスはいません。");
        CampVisit.LetGo(call, isInsured: book.Tries < CampRules.Values.Tries || book.ReleasedOn != call.Today);
        return Top(new CampVisit(call));
    }

    static QuestCampTopEntity Top(CampVisit camp)
    {
        var (call, of) = (camp.Visit.Call, camp.Visit.Event);
        int kind = of.Id / 100;
        Reward[] paid = camp.PayInsurance();
        return new()
        {
            is_hold = 1,
            quest_type = kind,
            quest_id = of.Id,
            shop_id = of.Shop,
            mission_batch = camp.Visit.MissionBadge(),
            period_data = camp.Visit.Run.AsSchedule(),
            cost_item_data = camp.Ticket,
            retire_flg = (camp.Book.Released > 0).AsFlag(),
            stage_list = [.. of.Stages.Reverse().Select(stage => Row(camp, stage))],
            effect_unit_list = [.. call.BonusCharacters(of).Select(WithAttack)],
            is_first_view = camp.Book.Guides.Add(kind == AllCamps).AsFlag(),
            insurance_count = camp.Book.Insurance,
            max_insurance_count = kind == AllCamps ? NoCounter : CampRules.Values.InsuredAt,
            get_reward_list = { drop = [.. paid.Select(reward => call.AsDrop(reward))] },
            escaped_boss_name = camp.TakeEscaped(),
        };
    }

    /// <summary>In this quest the bonuses also raise the attack, not only the drops.</summary>
    static EventEffectUnitEntity WithAttack(EventEffectUnitEntity row)
    {
        row.effect_rate_text = $"攻撃力・{row.effect_rate_text}";
        return row;
    }

    static CampStageEntity Row(CampVisit camp, EventStage stage)
    {
        var (boss, isReleased, isCleared) = (stage.Boss, camp.Book.Released == stage.Id, camp.Visit.IsCleared(stage));
        return new()
        {
            stage_id = stage.Id,
            stage_name = stage.Name,
            is_clear = isCleared.AsFlag(),
            is_unlock = (camp.LockOf(stage) is null).AsFlag(),
            unlock_condition = camp.LockOf(stage) ?? "",
            challenge_count = camp.Book.Tries,
            limit_time_text = isReleased ? $"解放中 あと{camp.Book.Tries}回・本日中" : "",
            boss_unit_id = boss.Id,
            boss_unit_illust_id = boss.Id,
            boss_name = boss.Name,
            attr_type = (int)boss.Attribute,
            hp = (int)camp.Visit.HpLeft(stage),
            max_hp = (int)stage.MaxHp,
            is_skip = (isCleared && !isReleased).AsFlag(),
        };
    }
}
