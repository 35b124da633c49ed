namespace VEM.Home;

/// <summary>The places of the home screen that the player fills, as the server counts them.</summary>
public enum HomeFavoritePosition
{
    None = 0,
    Center = 1,
    Left = 2,
    Right = 3,
}

public static class HomeFavoritePositions
{
    /// <summary>The office that goes with a place.</summary>
    public static string GetPostLabel(this HomeFavoritePosition position) =>
        position switch
        {
            HomeFavoritePosition.Center => "副会長",
            HomeFavoritePosition.Left => "会計",
            HomeFavoritePosition.Right => "書記",
            _ => "",
        };
}
