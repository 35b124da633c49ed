namespace VEM.PictureBook;

/// <summary>The top shows nothing but what the root knows.</summary>
public sealed class PictureBookTopModel : IModel;
