namespace VEM.Footer;

/// <summary>The footer's buttons, from left to right.</summary>
public enum FooterBtnType
{
    None = -1,
    Home = 0,
    Preparation = 1,
    Quest = 2,
    Story = 3,
    Gacha = 4,
    Shop = 5,
    Max = 6,
}
