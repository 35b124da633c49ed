namespace VEM.ContentBuilding.Items;

/// <summary>One how-to page: up to three steps side by side, and a hint from the guide.</summary>
sealed record PageRecipe
{
    public required string Name { get; init; }
    public required string Title { get; init; }

    /// <summary>The picture beside the title, one of the built-in drawings.</summary>
    public required string Icon { get; init; }

    public required PageStep[] Steps { get; init; }

    /// <summary>The guide's hint, in one or two lines.</summary>
    public required string[] Hint { get; init; }

    public IEnumerable<string> Pictures => [Icon, PagePainter.Guide, .. Steps.Select(step => step.Picture)];
}

/// <param name="Picture">A built-in drawing such as <c>Icon/Team</c>, or the name of an item's picture.</param>
/// <param name="Text">What to do, in one or two lines.</param>
sealed record PageStep(string Picture, string[] Text);
