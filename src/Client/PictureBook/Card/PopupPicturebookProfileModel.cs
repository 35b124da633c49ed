using System.Text.RegularExpressions;

namespace VEM.PictureBook;

/// <summary>A character's profile card, in the words in which it is printed.</summary>
public sealed partial class PopupPicturebookProfileModel(UnitProfileCardModel card) : ReadingPopupModel
{
    const int UsualNameSize = 30;
    const int NameWidth = 300;

    public UnitProfileCardModel UnitCardModel => card;

    /// <summary>The first one stands for a school that is not known.</summary>
    public PictureBookAffiliationInfo School => KnownSchool ?? PictureBookAffiliationInfo.All[0];
    public string Grade => KnownSchool is not null && card.SchoolYear != 0 ? $"{School.Japanese}{card.SchoolYear}年生" : School.Japanese;
    public string Position => string.Join("<voffset=0.1em>/</voffset>", new[] { card.Committee, card.Club }.Where(text => text != ""));
    public string Sign => card.Constellation is >= 1 and <= 12 ? TextManager.GetText(TextType.ARIES + (card.Constellation - 1)) : "";
    public string Camp => card.Camp is >= 1 and <= 3 ? TextManager.GetText(TextType.CAMP_HUMAN + (card.Camp - 1)) : "";
    public string ThumbPath => $"Assets/AssetBundles/Sprites/Chara/Thumb_006/chara_{card.UnitId:0000000}_1_1.png";

    /// <summary>A long name gets smaller. What stands in a style of its own, such as a reading, does not count.</summary>
    public int NameSize => Math.Min(UsualNameSize, NameWidth / Math.Max(1, StyledSpan().Replace(card.FullName, "").Length));

    PictureBookAffiliationInfo? KnownSchool => PictureBookAffiliationInfo.All.ElementAtOrDefault(card.Affiliation);

    [GeneratedRegex("<style.*?/style>")]
    private static partial Regex StyledSpan();
}
