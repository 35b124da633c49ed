namespace VEM.ContentBuilding.Portraits;

/// <summary>One lock of a hair style, as <see cref="HairBrush.Lock"/> draws it.</summary>
readonly record struct Strand(string Line, float Width, float Shade = 0.35f, float Root = 0.3f, float Belly = 0.5f, float Tip = 0);
