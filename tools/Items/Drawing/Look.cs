namespace VEM.ContentBuilding.Items;

/// <summary>What makes one picture of a shape differ from the others.</summary>
/// <param name="Style">Which of the shape's forms is drawn, from 0.</param>
/// <param name="Grade">How precious the thing is, from 1; precious things shine.</param>
/// <param name="Emblem">The sign it bears, one of <see cref="Emblems"/>, or nothing.</param>
sealed record Look(Tone Main, Tone Second, Tone Metal, int Style, int Grade, string? Emblem)
{
    /// <summary>One of the forms of a shape, whichever the style asks for.</summary>
    public T Pick<T>(params ReadOnlySpan<T> forms) => forms[Style % forms.Length];
}
