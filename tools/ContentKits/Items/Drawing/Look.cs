namespace VEM.ContentBuilding.Items;

/// <summary>The properties in which pictures of the same shape differ.</summary>
/// <param name="Style">Selects one of the shape's forms, counted from 0.</param>
/// <param name="Grade">The value of the thing, from 1. Valuable things shine.</param>
/// <param name="Emblem">The sign on it, one of <see cref="Emblems"/>, or null.</param>
sealed record Look(ItemTone Main, ItemTone Second, ItemTone Metal, int Style, int Grade, string? Emblem)
{
    /// <summary>Selects one of the given forms by the style.</summary>
    public T Pick<T>(params ReadOnlySpan<T> forms) => forms[Style % forms.Length];
}
