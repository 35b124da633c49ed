/*
 * Turns a Person into icons, lent characters and full profiles. Accounts are read from their own
 * books, while a resident has none and gets amounts that ShareOf derives from the rank. FavoriteOf
 * supplies the character behind the icon, the loan and a resident's power. That power is the
 * favourite's without equipment, multiplied by the number of characters. ProfileOf puts the pieces
 * together and then lets the features add their counts.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// Converts players into the entities of the protocol. An account shows what it owns; a resident's collection depends on the rank.
/// </summary>
public static class ProfileEntities
{
    /// <summary>A resident of this rank owns everything.</summary>
    const int VeteranRank = 100;

    /// <summary>The number of characters with which every player begins.</summary>
    const int FirstCharacters = 5;

    static CharacterGrowth Growth => CharacterGrowth.Values;

    /// <summary>How many of <paramref name="all"/> things a resident has; at least one.</summary>
    public static int ShareOf(this Person resident, int all) => Math.Min(all, Math.Max(1, all * resident.Rank / VeteranRank));

    /// <summary>
    /// A share below the starting number is raised to it: of 40 characters, rank 10 would have 4
    /// but gets 5.
    /// </summary>
    static int CharactersOf(Person resident) => Math.Max(FirstCharacters, resident.ShareOf(CharacterTable.All.Count()));

    /// <summary>The player's favourite character in her frame, as lists and rankings show it.</summary>
    public static ProfileUnitIconEntity AsIcon(this Person person)
    {
        // The form comes from the account's profile if there is one, since the player chooses it
        // there; a resident's comes from the character. Without a frame, the picture name is empty
        // and the skeleton flag 0.
        OwnedCharacter favorite = FavoriteOf(person);
        Frame? frame = FrameTable.Find(person.Frame);
        return new ProfileUnitIconEntity
        {
            unit_id = favorite.Id,
            unit_illust_id = favorite.Id,
            unit_view_type = person.Account?.Get<ProfileBook>().FavoriteForm ?? favorite.Form,
            lv = favorite.Level,
            attr_type = (int)favorite.Who.Attribute,
            rarity = favorite.Stars,
            max_rarity = Growth.MaxStars,
            icon_frame_illust_id = frame?.Illust ?? "",
            icon_frame_is_skeleton = (frame is { Moves: true }).AsFlag(),
        };
    }

    /// <summary>The character whom a player lends: the favourite, with her equipment.</summary>
    public static UnitEntity LentBy(this Call call, Person person)
    {
        OwnedCharacter favorite = FavoriteOf(person);
        // For switches to the lender's account, so the equipment is what the lender's character
        // wears and not the caller's. A resident lends without equipment.
        return favorite.AsEntity(person.Account is { } account ? call.For(account).WornBy(favorite) : []);
    }

    /// <summary>The total power of all the player's characters.</summary>
    public static int PowerOf(this Call call, Person person) =>
        person.Account is { } account
            ? account.Get<CharacterBook>().Characters.Sum(owned => call.For(account).StatsOf(owned).Power())
            : FavoriteOf(person).StatsWith([]).Power() * CharactersOf(person);

    /// <summary>
    /// For an account this is the owned character itself, or a fresh one if the favourite isn't
    /// owned. For a resident it is a fresh character raised to suit the rank, and the changes are
    /// not stored in a book.
    /// </summary>
    internal static OwnedCharacter FavoriteOf(Person person)
    {
        if (person.Account is { } account)
            return account.Get<CharacterBook>().Find(person.Favorite) ?? OwnedCharacter.Fresh(person.Favorite);
        var favorite = OwnedCharacter.Fresh(person.Favorite);
        favorite.Level = person.ShareOf(Growth.Caps[^1]);
        // Counts the caps that the level has passed. With caps of 20, 40 and 60, level 45 needs 2
        // releases, but level 40 only 1, because a cap itself can be reached without the next
        // release.
        favorite.Releases = Growth.Caps.Count(cap => cap < favorite.Level);
        // A low rank must not push the character below the stars she begins with.
        favorite.Stars = Math.Max(favorite.Stars, person.ShareOf(Growth.MaxStars));
        favorite.FirstSkillLevel = person.ShareOf(Growth.MaxSkillLevel);
        return favorite;
    }

    /// <summary>
    /// Starts from the icon, so that both show the same form and stars. The character needs at
    /// least one camp, because the first is shown.
    /// </summary>
    internal static ProfileUnitEntity AsProfileUnit(this Person person)
    {
        ProfileUnitIconEntity icon = person.AsIcon();
        Character who = CharacterTable.Get(icon.unit_id);
        return new ProfileUnitEntity
        {
            unit_id = icon.unit_id,
            unit_illust_id = icon.unit_illust_id,
            unit_view_type = icon.unit_view_type,
            character_name = who.Name,
            unit_name = who.Nickname,
            rarity = icon.rarity,
            max_rarity = icon.max_rarity,
            attr_type = icon.attr_type,
            camp = (int)who.Camps[0],
            role = (int)who.Role,
        };
    }

    /// <summary>
    /// Leaves out the year, so 3 May becomes 5月3日.
    /// </summary>
    internal static string AsBirthday(this DateOnly day) => $"{day.Month}月{day.Day}日";

    /// <summary>
    /// Works for accounts and residents: where account is null, the fallback after ?? gives the
    /// resident's value. A birthday that isn't set becomes an empty text.
    /// </summary>
    internal static ProfileDataEntity ProfileOf(this Call call, Person person)
    {
        Player? account = person.Account;
        ProfileUnitIconEntity icon = person.AsIcon();
        var profile = new ProfileDataEntity
        {
            user_name = person.Name,
            birthday = person.Resident?.Birthday ?? account?.Get<ProfileBook>().Birthday?.AsBirthday() ?? "",
            rank = person.Rank,
            total_power = call.PowerOf(person),
            open_id = person.OpenId,
            profile_unit = person.AsProfileUnit(),
            rental_unit = icon,
            comment = person.Comment,
            main_quest_progress = [.. Enum.GetValues<Difficulty>().Select(difficulty => ProgressOf(person, difficulty))],
            main_adv_count = MainEpisodesReadBy(person),
            unit_count = account?.Get<CharacterBook>().Characters.Count ?? CharactersOf(person),
            equip_book_count = account?.Get<EquipmentBook>().Known.Count ?? person.ShareOf(EquipmentTable.All.Count()),
            friend_data = call.RelationTo(person),
            icon_frame_illust_id = icon.icon_frame_illust_id,
            icon_frame_is_skeleton = icon.icon_frame_is_skeleton,
        };
        // The features run last, when the common fields are already filled.
        foreach (IProfilePart part in call.World.Features.All<IProfilePart>())
            part.Fill(call, person, profile);
        return profile;
    }

    static int MainEpisodesReadBy(Person person)
    {
        int[] main = [.. EpisodeTable.All.Where(episode => episode.Story.Kind == StoryKind.Main).Select(episode => episode.Id)];
        // Read is matched against the main episodes only, so other stories an account has read
        // don't count.
        return person.Account is { } account ? main.Count(account.Get<StoryBook>().Read.Contains) : person.ShareOf(main.Length);
    }

    /// <summary>
    /// The share on Hard is lowered by one, so a resident of rank 1 has cleared none, and with 30
    /// stages one of rank 100 has cleared 29.
    /// </summary>
    static ProfileQuestProgressEntity ProgressOf(Person person, Difficulty difficulty)
    {
        int[] stages = [.. MainQuestTable.Stages.Where(stage => stage.Difficulty == difficulty).Select(stage => stage.Id)];
        // Residents have cleared all normal stages at half of the veteran rank.
        int ofResident = difficulty == Difficulty.Hard ? person.ShareOf(stages.Length) - 1 : person.ShareOf(2 * stages.Length);
        // Doubling the stages makes a resident's share exceed them above rank 50: with 30 stages,
        // rank 50 gives 30 and rank 80 gives 48, which Min cuts to 30.
        return new ProfileQuestProgressEntity
        {
            class_type = (int)difficulty,
            now_count = person.Account is { } account
                ? stages.Count(account.Get<MainQuestBook>().Stages.IsCleared)
                : Math.Min(stages.Length, ofResident),
            max_count = stages.Length,
        };
    }
}
