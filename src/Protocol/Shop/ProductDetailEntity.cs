namespace VEM.Network.Domain;

public class ProductDetailEntity;
