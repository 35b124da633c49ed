namespace VEM.PictureBook;

/// <summary>A profile card in the colour and the pattern of the character's school.</summary>
[FromTemplate]
public sealed class PopupPicturebookProfileView : PopupViewBase
{
    VEMTextLabel m_AffiriationText = null!;
    VEMTextLabel m_GradeText = null!;
    VEMTextLabel m_NickNameText = null!;
    VEMTextLabel m_NameText = null!;
    VEMTextLabel m_ProfileText = null!;
    VEMTextLabel m_BirthdayText = null!;
    VEMTextLabel m_SignText = null!;
    VEMTextLabel m_CampText = null!;
    VEMTextLabel m_GuardianText = null!;
    VEMTextLabel m_HobbyText = null!;
    VEMTextLabel m_CvText = null!;
    VEMTextLabel m_PositionText = null!;
    SpriteView m_Character = null!;
    SpriteView[] emblems = [];
    SpriteView[] patterns = [];

    /// <summary>The parts that are drawn in the school's colour.</summary>
    Graphic[] tinted = [];

    public override Task UpdateView(IModel model)
    {
        var profile = (PopupPicturebookProfileModel)model;
        Write(profile);
        foreach (Graphic part in tinted)
            part.Color = profile.School.Color;
        return Task.WhenAll([
            base.UpdateView(model),
            m_Character.UpdateRender(profile.ThumbPath),
            .. emblems.Select(emblem => emblem.UpdateRender(profile.School.EmblemPath)),
            .. patterns.Select(pattern => pattern.UpdateRender(profile.School.PatternPath)),
        ]);
    }

    void Write(PopupPicturebookProfileModel profile)
    {
        UnitProfileCardModel card = profile.UnitCardModel;
        m_GradeText.SetText(profile.Grade);
        m_AffiriationText.SetText(profile.School.English);
        m_NickNameText.SetText(card.UnitName);
        m_NameText.SetFontSize(profile.NameSize);
        m_NameText.SetText(card.FullName);
        m_ProfileText.SetText(card.Profile);
        m_BirthdayText.SetText(card.Birthday);
        m_SignText.SetText(profile.Sign);
        m_CampText.SetText(profile.Camp);
        m_GuardianText.SetText(card.GuardianStart);
        m_HobbyText.SetText(card.Hobby);
        m_CvText.SetText(card.Cv);
        m_PositionText.SetText(profile.Position);
    }
}
