namespace VEM.ContentBuilding.Items;

/// <summary>A notice that greets the player on the home screen.</summary>
/// <param name="Banner">The banner whose title, colours, scene and things it shows.</param>
/// <param name="Lines">What it says, in two lines or three.</param>
sealed record NoticeRecipe(string Name, string Banner, string[] Lines);
