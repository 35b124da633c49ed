/*
 * Shows a person's trophies as a list by category and event, and the record behind a single
 * trophy. Both requests find the person through Owner and the trophies through WonBy, which hides
 * whether that person is a resident or a player with an account. TrophyTable supplies the events
 * and looks, while the won records decide what is shown. The two Fill methods add the trophy count
 * to a profile and the lock of the trophy button to the home screen.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Shows the trophies of any player, with the record for each.</summary>
sealed class TrophyEndpoints : IEndpoints, IProfilePart, IHomePart
{
    /// <summary>
    /// The open id with which a client asks for its own player's trophies.
    /// </summary>
    const string Caller = "0";

    public void Add(EndpointTable table)
    {
        table.On<TrophyTopRequest, TrophyTopEntity>(ApiName.TrophyTop, Top);
        table.On<TrophyDetailRequest, TrophyDetailEntity>(ApiName.TrophyDetail, Detail);
    }

    /// <summary>
    /// Replaces the caller's placeholder with the player's real id before the search, and refuses
    /// the request if nobody is found.
    /// </summary>
    static Person Owner(Call call, string openId) =>
        call.FindPerson(openId == Caller ? call.Player.OpenId : openId) ?? throw Refusal.Notice("プレイヤーが見つかりません。");

    public void Fill(Call call, Person person, ProfileDataEntity profile) => profile.trophy_count = WonBy(person).Count;

    /// <summary>The trophy screen is unlocked with the first trophy, or when the player is strong enough to win one.</summary>
    public void Fill(Call call, HomeDataResultEntity home) =>
        home.button_data.menu.is_trophy_lock = (
            call.LockOf(Unlocks.Find(Unlocks.Trophies)) is not null && call.Player.Get<TrophyBook>().Won.Count == 0
        ).AsFlag();

    /// <summary>
    /// A resident's trophies are worked out from zeal and favorite character instead of being read
    /// from a TrophyBook. A person who isn't a resident must have an account. The callers here only
    /// read the dictionary.
    /// </summary>
    static Dictionary<int, TrophyFeat> WonBy(Person owner) =>
        owner.Resident is { } resident ? TrophyStart.Of(resident.Zeal, resident.Favorite) : owner.Account!.Get<TrophyBook>().Won;

    /// <summary>
    /// Each category is sent even if its event list is empty, but an event appears only if the
    /// owner has won at least one of its trophies.
    /// </summary>
    static TrophyTopEntity Top(Call call, TrophyTopRequest request)
    {
        Person owner = Owner(call, request.open_id);
        Dictionary<int, TrophyFeat> won = WonBy(owner);
        return new()
        {
            user_name = owner.Name,
            rank = owner.Rank,
            profile_unit = Hostess(owner.Favorite, owner.AsIcon().unit_view_type),
            category_list =
            [
                .. Enum.GetValues<TrophyCategory>()
                    .Select(category => new TrophyCategoryListEntity
                    {
                        category_name = NameOf(category),
                        event_list =
                        [
                            .. TrophyTable
                                .Events.Where(each => each.Category == category)
                                .Select(each => Show(each, won))
                                .Where(each => each.trophy_list.Length > 0),
                        ],
                    }),
            ],
        };
    }

    /// <summary>
    /// The last name also covers any category without a case of its own, so a new category needs a
    /// case here to get a different name.
    /// </summary>
    static string NameOf(TrophyCategory category) =>
        category switch
        {
            TrophyCategory.Event => "イベント",
            TrophyCategory.Trial => "腕だめし",
            _ => "共闘",
        };

    /// <summary>Returns the character who presents the trophies. She uses the home screen's lines that need no love level.</summary>
    static EventTopUnitEntity Hostess(int character, int form)
    {
        return new EventTopUnitEntity
        {
            unit_id = character,
            unit_illust_id = character,
            unit_view_type = form,
            scale = 100,
            play_voice_list = Say(HomeTable.Values.Greetings),
            voice_list = Say(HomeTable.Values.Touches),
        };

        EventVoiceFileDataEntity[] Say(HomeLine[] lines) =>
            [
                .. lines
                    .Where(line => line.Love == 0)
                    .Select(line => new EventVoiceFileDataEntity
                    {
                        voice_file_id = $"vo_c{character}_{line.Line:0000}",
                        expression_id = line.Face,
                    }),
            ];
    }

    /// <summary>
    /// Goes through the event's trophies instead of the won ones, so they keep the event's order
    /// and those not won are left out. The list may be empty; Top then drops the event.
    /// </summary>
    static TrophyEventListEntity Show(TrophyEvent past, Dictionary<int, TrophyFeat> won) =>
        new()
        {
            event_name = past.Name,
            banner_id = past.Banner,
            trophy_list =
            [
                .. past
                    .Trophies.Where(trophy => won.ContainsKey(trophy.Id))
                    .Select(trophy => new TrophyEntity
                    {
                        quest_id = past.Quest,
                        stage_id = trophy.Stage,
                        item_id = trophy.Id,
                        item_type = (int)RewardKind.Item,
                        illust_id = TrophyTable.LookOf(trophy.Id).Illust,
                        is_detail = 1,
                        effect_type = (int)trophy.Effect,
                    }),
            ],
        };

    /// <summary>
    /// Uses the same WonBy as the list, so a trophy shown there can be opened with the event's
    /// quest id.
    /// </summary>
    static TrophyDetailEntity Detail(Call call, TrophyDetailRequest request)
    {
        // Three things must hold: the owner has won the trophy, an event contains it, and that
        // event belongs to the requested quest. The conditions share one refusal, and passing them
        // guarantees that both feat and past are set below.
        if (
            WonBy(Owner(call, request.open_id)).GetValueOrDefault(request.item_id) is not { } feat
            || TrophyTable.EventOf(request.item_id) is not { } past
            || past.Quest != request.quest_id
        )
            throw Refusal.Notice("トロフィーが見つかりません。");
        // Values that a kind of event doesn't use keep the defaults of TrophyFeat. A tower trophy
        // has stars and floors, but a score of 0 and no rounds, so its battle list is empty.
        // Rounds are numbered from 1.
        return new()
        {
            quest_type = past.Type,
            banner_id = past.Banner,
            get_star_count = feat.Stars,
            max_get_star_count = feat.MaxStars,
            reached_floor = feat.Floor,
            max_reached_floor = feat.MaxFloor,
            score = feat.Score,
            ranking = feat.Ranking,
            battle_detail_list = [.. feat.Rounds.Select((round, index) => Show(call, round, index + 1))],
        };
    }

    /// <summary>
    /// Describes one round from the record alone: the teams are those stored with the feat, not the
    /// owner's present ones. A round can have several teams, and points are sent as text.
    /// </summary>
    static TrophyBattleDetailEntity Show(Call call, TrophyRound round, int number) =>
        new()
        {
            wave_count = number,
            score_detail =
            [
                .. round.Lines.Select(line => new TrophyGetScoreDetailEntity { condition_text = line.Condition, point = $"{line.Points}" }),
            ],
            clear_team_list =
            [
                .. round.Teams.Select(team => new TrophyGetClearTeamEntity
                {
                    unit_list = [.. team.Characters.Select(member => member.AsEntity())],
                    sister_unit_list = [.. team.Sisters.Select(call.Describe)],
                }),
            ],
        };
}
