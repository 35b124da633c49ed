/*
 * Builds the picture book's character pages for one camp and records which voices and scenes the
 * player has looked at. Describe makes one entry per character from its profile, its voices and
 * its directions. Voices and Directions work out afresh what is open from the owned character, and
 * mark as new what is open but missing from CollectionBook. SeeVoices and SeeDirections store the
 * open entries of those same lists, so calling them before Describe clears the marks from its
 * result.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>All characters, with their voices and the scenes that can be replayed.</summary>
static class PictureBookCharacters
{
    const string NotOwned = "仲間にすると解放";

    /// <summary>The numbers are the protocol's.</summary>
    enum Direction
    {
        FirstAttack = 1,
        SecondAttack = 2,
        ExSkill = 3,
        Transformation = 4,
    }

    sealed record Line(int Number, string Name);

    /// <summary>The voices that come with a character. The home screen's lines are listed after them.</summary>
    static readonly Line[] ownLines = Tables.Read<Line[]>("World/BookVoices");

    /// <summary>
    /// Only a character's first camp counts, so one with several camps is listed and counted once.
    /// Those not owned are included, and raise only the maximum.
    /// </summary>
    public static PictureBookUnitListEntity Describe(Call call, Camp camp)
    {
        PictureBookUnitEntity[] units = [.. CharacterTable.All.Where(who => who.Camps[0] == camp).Select(who => Describe(call, who))];
        return new PictureBookUnitListEntity
        {
            camp = (int)camp,
            unit_count = units.Count(unit => unit.is_get.IsSet()),
            max_unit_count = units.Length,
            unit_list = units,
        };
    }

    /// <summary>
    /// Adds to one set shared by all characters, which works because each clip name contains the
    /// character's id.
    /// </summary>
    public static void SeeVoices(Call call, Character who) =>
        call
            .Player.Get<CollectionBook>()
            .Voices.UnionWith(Voices(call, who).Where(each => each.is_unlock.IsSet()).Select(each => each.voice_id));

    /// <summary>
    /// Replaces the character's stored types instead of adding to them. Locked scenes are left out,
    /// so the transformation is still marked as new once it opens.
    /// </summary>
    public static void SeeDirections(Call call, Character who) =>
        call.Player.Get<CollectionBook>().Directions[who.Id] = [
            .. Directions(call, who).Where(each => each.is_unlock.IsSet()).Select(each => each.direction_type),
        ];

    static PictureBookUnitEntity Describe(Call call, Character who)
    {
        OwnedCharacter? owned = call.Player.Get<CharacterBook>().Find(who.Id);
        // A character who isn't owned is shown with the values of a fresh one, which is never
        // added to the player's book. The flag below tells the two apart.
        PictureBookUnitEntity unit = Introduce(owned ?? OwnedCharacter.Fresh(who.Id));
        unit.is_get = (owned is not null).AsFlag();
        unit.voice_list = [.. Voices(call, who)];
        unit.voice_notice_flg = unit.voice_list.Any(voice => voice.notice_flg.IsSet()).AsFlag();
        unit.direction_list = [.. Directions(call, who)];
        unit.direction_notice_flg = unit.direction_list.Any(direction => direction.notice_flg.IsSet()).AsFlag();
        // The character is marked as new when either of its lists has something new.
        unit.notice_flg = unit.voice_notice_flg | unit.direction_notice_flg;
        return unit;
    }

    static PictureBookUnitEntity Introduce(OwnedCharacter shown)
    {
        Character who = shown.Who;
        var (birthday, sign, star, year, committee, club, hobby, voice, text) = who.Profile;
        return new PictureBookUnitEntity
        {
            unit_id = who.Id,
            unit_illust_id = who.Id,
            unit_view_type = shown.Form,
            character_name = who.Name,
            full_name = who.Name,
            unit_name = who.Nickname,
            rarity = shown.Stars,
            max_rarity = CharacterGrowth.Values.MaxStars,
            attr_type = (int)who.Attribute,
            camp = (int)who.Camps[0],
            role = (int)who.Role,
            affiliation = (int)who.Affiliation,
            birthday = birthday,
            constellation = sign,
            guardian_star = star,
            school_year = year,
            committee = committee,
            club = club,
            hobby = hobby,
            cv = voice,
            profile = text,
        };
    }

    static IEnumerable<PictureBookUnitVoiceEntity> Voices(Call call, Character who)
    {
        OwnedCharacter? owned = call.Player.Get<CharacterBook>().Find(who.Id);
        HashSet<string> seen = call.Player.Get<CollectionBook>().Voices;
        IEnumerable<HomeLine> homeLines = HomeTable.Values.Greetings.Concat(HomeTable.Values.Touches);
        return ownLines.Select(line => Voice(line.Number, line.Name, isEarned: true, NotOwned)).Concat(homeLines.Select(HomeVoice));

        // A line with a love level opens at that level: with 5 required, level 4 keeps it locked.
        // Without an owned character the comparison with null is false. Other lines open once they
        // have been heard on the home screen.
        PictureBookUnitVoiceEntity HomeVoice(HomeLine line) =>
            line.Love > 0
                ? Voice(line.Line, line.Name, owned?.LoveLevel >= line.Love, $"親愛LV{line.Love}で解放")
                : Voice(line.Line, line.Name, HomeCharacters.HasHeard(call, who.Id, line), "ホームで聞くと解放");

        PictureBookUnitVoiceEntity Voice(int number, string name, bool isEarned, string condition)
        {
            string clip = $"vo_c{who.Id}_{number:0000}";
            bool isOpen = owned is not null && isEarned;
            return new PictureBookUnitVoiceEntity
            {
                voice_id = clip,
                voice_name = name,
                is_unlock = isOpen.AsFlag(),
                unlock_condition = condition,
                notice_flg = (isOpen && !seen.Contains(clip)).AsFlag(),
            };
        }
    }

    static IEnumerable<PictureBookUnitDirectionEntity> Directions(Call call, Character who)
    {
        OwnedCharacter? owned = call.Player.Get<CharacterBook>().Find(who.Id);
        // A character whose scenes were never looked at has no entry, which counts as nothing
        // seen.
        int[] seen = call.Player.Get<CollectionBook>().Directions.GetValueOrDefault(who.Id, []);
        Entrance entrance = who.Entrance;
        return Enum.GetValues<Direction>().Select(Entry);

        PictureBookUnitDirectionEntity Entry(Direction direction)
        {
            bool transforms = direction == Direction.Transformation;
            // Owning the character opens every scene but the transformation, which also needs the
            // stars of the second form. Until the character is owned, the condition text asks for
            // that first, even for the transformation.
            bool isOpen = owned is not null && (!transforms || owned.Stars >= OwnedCharacter.StarsOfSecondForm);
            return new PictureBookUnitDirectionEntity
            {
                direction_type = (int)direction,
                is_unlock = isOpen.AsFlag(),
                unlock_condition = owned is not null && transforms ? $"★{OwnedCharacter.StarsOfSecondForm}にすると解放" : NotOwned,
                notice_flg = (isOpen && !seen.Contains((int)direction)).AsFlag(),
                dialogue = direction switch
                {
                    Direction.ExSkill => CharacterSkills.Of(who.Id).Skills[0].Name,
                    Direction.Transformation => entrance.Line,
                    _ => "",
                },
                cut_in_pattern = transforms ? entrance.Pattern : 0,
            };
        }
    }
}
