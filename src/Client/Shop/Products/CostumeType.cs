namespace VEM.Shop;

/// <summary>The clothes that a character wears in a product's picture.</summary>
public enum CostumeType
{
    None = 0,
    School = 1,
    Combat = 2,
}
