namespace VEM.ContentBuilding.Items;

/// <summary>A notice that is shown on the home screen at the start of the game.</summary>
/// <param name="Banner">The banner whose title, colours, scene and things it shows.</param>
/// <param name="Lines">Its text, in two or three lines.</param>
sealed record NoticeRecipe(string Name, string Banner, string[] Lines);
