using System.Text.RegularExpressions;

namespace VEM.PictureBook;

/// <summary>The profile card of a character, with its texts as they are shown.</summary>
public sealed partial class PopupPicturebookProfileModel(UnitProfileCardModel card) : ReadingPopupModel
{
    const int UsualNameSize = 30;
    const int NameWidth = 300;

    public UnitProfileCardModel UnitCardModel => card;

    /// <summary>The character's school, or the first of all schools if hers isn't known.</summary>
    public PictureBookAffiliationInfo School => KnownSchool ?? PictureBookAffiliationInfo.All[0];
    public string Grade => KnownSchool is not null && card.SchoolYear != 0 ? $"{School.Japanese}{card.SchoolYear}年生" : School.Japanese;
    public string Position => string.Join("<voffset=0.1em>/</voffset>", new[] { card.Committee, card.Club }.Where(text => text != ""));
    public string Sign => card.Constellation is >= 1 and <= 12 ? TextManager.GetText(TextType.ARIES + (card.Constellation - 1)) : "";
    public string Camp => card.Camp is >= 1 and <= 3 ? TextManager.GetText(TextType.CAMP_HUMAN + (card.Camp - 1)) : "";
    public string ThumbPath => $"Assets/AssetBundles/Sprites/Chara/Thumb_006/chara_{card.UnitId:0000000}_1_1.png";

    /// <summary>
    /// The font size of the name. Long names are smaller. Parts with a style of their own, such as the reading, don't count.
    /// </summary>
    public int NameSize => Math.Min(UsualNameSize, NameWidth / Math.Max(1, StyledSpan().Replace(card.FullName, "").Length));

    PictureBookAffiliationInfo? KnownSchool => PictureBookAffiliationInfo.All.ElementAtOrDefault(card.Affiliation);

    [GeneratedRegex("<style.*?/style>")]
    private static partial Regex StyledSpan();
}
