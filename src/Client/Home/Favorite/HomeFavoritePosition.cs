namespace VEM.Home;

/// <summary>The positions on the home screen for which the player can choose a character. The values are the server's.</summary>
public enum HomeFavoritePosition
{
    None = 0,
    Center = 1,
    Left = 2,
    Right = 3,
}

public static class HomeFavoritePositions
{
    /// <summary>Returns the title of the office that belongs to a position, such as "副会長" (vice president).</summary>
    public static string GetPostLabel(this HomeFavoritePosition position) =>
        position switch
        {
            HomeFavoritePosition.Center => "副会長",
            HomeFavoritePosition.Left => "会計",
            HomeFavoritePosition.Right => "書記",
            _ => "",
        };
}
