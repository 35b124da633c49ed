/*
 * Builds requests that need exact values, such as a serial code or a set of materials, together
 * with the state they depend on. Playthrough runs For once at the start of each PlayADay and
 * visits the errands in their order. AtTheSmithy changes the player's equipment while the list is
 * built, whereas other helpers attach a Prepare action that sets up the state in the transaction
 * that sends the request. Victory is used apart from this list: it turns the answer to a battle's
 * start into the request that wins the battle.
 */
using VEM.Network.Domain;

namespace VEM.Server.Tests;

/// <summary>Valid requests that can't be guessed from the server's answers.</summary>
static class Examples
{
    public const int TutorialDrawStep = 10;

    /// <summary>
    /// The kind of equipment that all pieces added for the smithy requests have.
    /// </summary>
    const int OwnOrnament = 31003;
    /// <summary>
    /// Serves both as the preset team and as the stage of the tutorial requests.
    /// </summary>
    const int Lesson = 90001;

    static SmithyPrices Smithy => SmithyPrices.Values;

    /// <summary>
    /// Claims a flawless win from the server's own numbers: the team keeps the health it started
    /// with, and each wave loses all its enemies and health. A wave with three enemy positions gets
    /// a defeat_count of 3. The braces after battle_data fill the object that the entity already
    /// holds, so it mustn't be null by default.
    /// </summary>
    public static BattleEndRequestEntity Victory(BattleStartResultEntity setup) =>
        new()
        {
            battle_data =
            {
                player_team_hp = setup.player_team_hp,
                wave_result =
                [
                    .. setup.wave_list.Select(wave => new BattleEndWaveResultEntity
                    {
                        defeat_count = wave.enemy_team_position_list.Length,
                        total_damage = wave.enemy_team_hp,
                        turn = 10,
                    }),
                ],
            },
        };

    /// <summary>Gives the player everything that the example requests need, and returns these requests.</summary>
    public static Errand[] For(Call call) =>
        [
            .. AtTheSmithy(call),
            .. TutorialDraw(),
            Errand.Of(ApiName.TutorialTeam, new TutorialTeamListRequestEntity { preset_team_id = Lesson }),
            Errand.Of(ApiName.TutorialStageDetail, new QuestStageDetailRequestEntity { stage_id = Lesson }),
            Earnings(call),
            RaidTeam(call),
            ChosenItem(),
            Completion(call),
            NextBox(),
            Errand.Of(
                ApiName.HomeUnlockVoice,
                new HomeUnlockVoiceRequestEntity { voice_id = HomeTable.Values.Reporter * 1000 + HomeTable.Values.Greetings[0].Line }
            ),
            Errand.Of(ApiName.Serialcode, new SerialcodeRequest { serial_code = "WELCOMEABOARD1" }),
            Errand.Of(ApiName.TutorialUpdate, new TutorialUpdateRequest { tutorial_id = TutorialBook.TutorialEnd }),
            Errand.Of(
                ApiName.SaveQuestionnaireData,
                new SaveQuestionnaireAnswerRquest { questionnaire_group_id = 1, answer_list = [Choice(question: 1), Choice(question: 2)] }
            ),
        ];

    static SaveQuestionnaireAnswerListEntity Choice(int question) => new() { questionnaire_id = question, answer_id_list = [1] };

    /// <summary>
    /// Claims the reward for lending out the player's first character. Prepare replaces the raid's
    /// loans with a single one that is three hours old by the clock of the sending call, however
    /// long ago the list was built.
    /// </summary>
    static Errand Earnings(Call now)
    {
        // Single throws unless exactly one world raid is running, so the test's clock must lie
        // within one.
        var (raid, lent) = (now.RunningEvents(EventKind.WorldRaid).Single().Event.Id, now.Player.Get<CharacterBook>().Characters[0].Id);
        return Errand.Of(ApiName.RentalRewardReceive, new RentalUnitRewardReceiveRequestEntity { quest_id = raid, unit_id = lent }) with
        {
            Prepare = call => new RaidVisit(call, raid).Progress.Loans = [new(lent, call.Now.AddHours(-3))],
        };
    }

    static Errand RaidTeam(Call now) =>
        Errand.Of(
            ApiName.WorldRaidEventTeamUpdate,
            new WorldRaidTeamUpdateRequestEntity
            {
                team_id = 1,
                stage_id = now.RunningEvents(EventKind.WorldRaid).Single().Event.Tabs[0].Stages[0].Id,
                unit_list = [new() { unit_id = now.Player.Get<CharacterBook>().Characters[0].Id }],
            }
        );

    /// <summary>
    /// Chooses one of the first thing in the pack. Prepare grants the pack's full cost once for
    /// each transaction, not for each repetition within a trial, so a repeated request has to pay
    /// from what is left.
    /// </summary>
    static Errand ChosenItem()
    {
        Pack pack = PackTable.Find(20007)!;
        var choice = new FixSelectGroupItemContentEntity { reward_id = pack.Contents().First().Id, use_count = 1 };
        return Errand.Of(ApiName.FixSelectGroupItem, new FixSelectGroupItemRequest { item_id = pack.Id, reward_list = [choice] }) with
        {
            Prepare = call => call.Grant(Reward.Item(pack.Id, pack.Cost)),
        };
    }

    static Errand NextBox()
    {
        int quest = MainQuestBoxes.All.First().Id;
        return Errand.Of(ApiName.BoxGachaEventUpdate, new BoxGachaEventRequestEntity { quest_id = quest }) with
        {
            Prepare = call =>
            {
                // Empties the current box. The loop has no step of its own: it ends only because
                // drawing lowers Left.
                for (var box = PrizeBox.Current(call.VisitEvent(quest)); box.Left > 0; )
                    box.Draw();
            },
        };
    }

    /// <summary>
    /// Prepare enters every mission of the campaign as received before the completion is claimed.
    /// As the errand is only tried, these entries are undone and the player's real progress stays.
    /// </summary>
    static Errand Completion(Call now)
    {
        MissionList campaign = now.MissionLists().First(list => list.Kind == MissionListKind.BeginnerCampaign);
        return Errand.Of(
            ApiName.SpecialMissionCompleteReceive,
            new SpecialMissionCompleteReceiveRequest { mission_group_id = campaign.Id }
        ) with
        {
            IsOnlyTried = true,
            Prepare = call => call.Missions(list => list == campaign)[0].Sheet.Received = [.. campaign.Missions.Select(each => each.Id)],
        };
    }

    /// <summary>
    /// Both requests have an empty body, so their outcome depends on the player's state alone.
    /// Prepare sets the tutorial step and fixes the foreseen result to the last character of the
    /// table; since the errands are only tried, the player's tutorial isn't moved for good.
    /// </summary>
    static IEnumerable<Errand> TutorialDraw()
    {
        foreach (ApiName name in (ApiName[])[ApiName.TutorialGachaExec, ApiName.TutorialGachaFix])
        {
            yield return new Errand(name, [])
            {
                IsOnlyTried = true,
                Prepare = call =>
                {
                    call.Player.Get<TutorialBook>().TutorialStep = TutorialDrawStep;
                    call.Player.Get<TutorialDrawBook>().Results = Drawn.Foresee(call, [CharacterTable.All.Last().Id]);
                },
            };
        }
    }

    /// <summary>
    /// The pieces are added while the list is built, because the requests must name their serials.
    /// Several errands use the same grown piece and are kept one after another, so their order
    /// matters: recovery and fix come after the request that enchants the piece.
    /// </summary>
    static IEnumerable<Errand> AtTheSmithy(Call call)
    {
        var armory = call.Player.Get<EquipmentBook>();
        var fresh = new OwnedEquipment { Id = OwnOrnament };
        // A copy with all limit breaks is made first, so that MaxLevel below is read from a piece
        // that already has them.
        OwnedEquipment broken = fresh with { LimitBreaks = fresh.Kind.Grade.MaxLimitBreaks };
        var (plain, grown) = (Add(fresh), Add(broken with { Level = broken.MaxLevel }));
        SmithyPrices.Resonance resonance = Smithy.Resonances[0];
        return
        [
            Errand.Of(
                ApiName.EquipLimitBreakExec,
                new EquipBreakLimitExecRequest
                {
                    u_equip_id = plain,
                    mtrl_data = { u_equip_id_list = [Add(fresh)], item_list = Offer(Reward.Item(Smithy.StandIn)) },
                }
            ),
            Errand.Of(
                ApiName.EquipAwakeExec,
                new EquipAwakeExecRequest { u_equip_id = grown, mtrl_data = { item_list = Offer(EquipmentGrowth.Values.AwakeningCost) } }
            ),
            Errand.Of(
                ApiName.EquipResonanceExec,
                new EquipResonanceExecRequest
                {
                    u_equip_id = grown,
                    mtrl_data =
                    {
                        u_equip_id_list = [.. Enumerable.Range(0, resonance.Copies).Select(_ => Add(fresh))],
                        item_list = Offer(Reward.Item(Smithy.ResonanceItem, resonance.Items)),
                    },
                }
            ),
            Errand.Of(
                ApiName.EquipEnchantExec,
                new EquipEnchantExecRequest
                {
                    u_equip_id = grown,
                    frame_no_list = [1, 2, 3],
                    mtrl_data =
                    {
                        item_list = Offer(Reward.Item(Smithy.Powder, Smithy.Draws[0].Powder), Reward.Coins(Smithy.Draws[0].Coins)),
                    },
                }
            ),
            Errand.Of(ApiName.EquipEnchantRecovery, new EquipEnchantRecoveryRequest { u_equip_id = grown }),
            Errand.Of(ApiName.EquipEnchantFix, new EquipEnchantFixRequest { u_equip_id = grown }),
            Errand.Of(
                ApiName.CharaChangeEquip,
                Dressing(call.Player.Get<CharacterBook>().Characters[0], armory.Pieces.First(piece => piece.Kind.Owner == 0))
            ),
        ];

        // Returns the serial that was given last, so it must be read right after adding, before
        // another piece gets one.
        int Add(OwnedEquipment piece)
        {
            armory.Add(piece);
            return armory.LastSerial;
        }
    }

    /// <summary>
    /// Names every part, with serial 0 for all but the part that the piece fits. False sorts before
    /// true, so that part comes last: of parts 1, 2 and 3, a piece for part 1 gives the order 2, 3,
    /// 1.
    /// </summary>
    static CharaDetailChangeEquipRequestEntity Dressing(OwnedCharacter wearer, OwnedEquipment piece) =>
        new()
        {
            unit_id = wearer.Id,
            change_equip_list =
            [
                .. Enum.GetValues<EquipmentPart>()
                    .OrderBy(part => part == piece.Kind.Part)
                    .Select(part => new ChangeEquipEntity
                    {
                        equip_part = (int)part,
                        u_equip_id = part == piece.Kind.Part ? piece.Serial : 0,
                    }),
            ],
        };

    /// <summary>
    /// Only the id and the count are passed on. The reward's kind is dropped, so coins are
    /// recognized by their id alone.
    /// </summary>
    static EquipUseMtrlListEntity[] Offer(params Reward[] items) =>
        [.. items.Select(item => new EquipUseMtrlListEntity { item_id = item.Id, use_count = item.Count })];
}
