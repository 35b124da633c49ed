using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The characters on the home screen, and their lines.</summary>
sealed class HomeCharacters : IHomePart
{
    /// <summary>The client's slot numbers, from 1.</summary>
    const int Reporter = 4;
    const int Guest = 5;

    /// <summary>A line's id is its speaker's id times this, plus the voice's number.</summary>
    const int IdsPerSpeaker = 1000;

    public void Fill(Call call, HomeDataResultEntity home) => home.home_unit_list = List(call);

    public static HomeUnitEntity[] List(Call call)
    {
        Dictionary<int, HomePlace> places = call.Player.Get<HomePlaceBook>().Characters;
        Queue<HomePlace> others = Others(call, places);
        List<HomeUnitEntity> units = [Make(call, Reporter, new HomePlace(HomeTable.Values.Reporter, 1))];
        foreach (var (place, chosen) in places)
        {
            if (chosen.Id != 0)
                units.Add(Make(call, SlotOf(place), chosen));
            else if (others.TryDequeue(out HomePlace? anybody))
                units.Add(Make(call, SlotOf(place), anybody));
        }
        if (others.TryDequeue(out HomePlace? visitor))
            units.Add(Make(call, Guest, visitor));
        return [.. units.OrderBy(unit => unit.position)];
    }

    /// <summary>
    /// The characters without a place, beginning with another one each day. They fill the free places and the guest's slot.
    /// </summary>
    static Queue<HomePlace> Others(Call call, Dictionary<int, HomePlace> places)
    {
        OwnedCharacter[] free =
        [
            .. call.Player.Get<CharacterBook>().Characters.Where(owned => places.Values.All(place => place.Id != owned.Id)),
        ];
        int first = free.Length == 0 ? 0 : call.Now.DayOfYear % free.Length;
        return new(free[first..].Concat(free[..first]).Select(owned => new HomePlace(owned.Id, 1)));
    }

    /// <summary>The client numbers the right slot before the left one.</summary>
    static int SlotOf(int place) =>
        place switch
        {
            2 => 3,
            3 => 2,
            _ => place,
        };

    static HomeUnitEntity Make(Call call, int slot, HomePlace place) =>
        new()
        {
            position = slot,
            unit_illust_id = place.Id,
            unit_view_type = place.View,
            play_voice_list = Say(call, place.Id, HomeTable.Values.Greetings),
            voice_list = Say(call, place.Id, HomeTable.Values.Touches),
            adv_info = StoryOf(call, place.Id),
        };

    /// <summary>The episode behind her speech bubble: her first unread one, or else the last one that is open.</summary>
    static HomeUnitAdvEntity StoryOf(Call call, int id)
    {
        Episode[] open = [.. EpisodeTable.OfCharacter(id).Where(call.IsOpen)];
        return Array.Find(open, call.IsNew) is { } unread
            ? new() { adv_id = unread.Id, notice_flg = 1 }
            : new() { adv_id = open.LastOrDefault()?.Id ?? 0 };
    }

    static HomeUnitVoiceEntity[] Say(Call call, int id, HomeLine[] lines)
    {
        int? love = LoveOf(call, id);
        return
        [
            .. lines
                .Where(line => line.Love <= love)
                .Select(line => new HomeUnitVoiceEntity
                {
                    id = id * IdsPerSpeaker + line.Line,
                    priority = HasHeard(call, id, line) ? 1 : line.Priority,
                    voice_id = $"vo_c{id}_{line.Line:0000}",
                    expression_id = line.Face,
                    is_book_unlock = HasHeard(call, id, line).AsFlag(),
                }),
        ];
    }

    public static bool HasHeard(Call call, int id, HomeLine line) =>
        call.Player.Get<HomeVoiceBook>().Ids.Contains(id * IdsPerSpeaker + line.Line);

    /// <returns>Null for a character whom the player does not own.</returns>
    static int? LoveOf(Call call, int id) => id == HomeTable.Values.Reporter ? 0 : call.Player.Get<CharacterBook>().Find(id)?.LoveLevel;

    /// <summary>Whether the player can hear a line: the speaker is the reporter or owned, and her love level is high enough.</summary>
    public static bool Knows(Call call, int voice)
    {
        HomeTable table = HomeTable.Values;
        int? love = LoveOf(call, voice / IdsPerSpeaker);
        return table.Greetings.Concat(table.Touches).Any(line => line.Line == voice % IdsPerSpeaker && line.Love <= love);
    }
}
